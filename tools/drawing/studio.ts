import type { Page } from 'playwright-core';

import { launchBrowser } from '../../e2e/support/browser';
import { indexedPng } from './indexedPng';
import { fontFaces } from './scenes/lettered';

export type Sheet = {
  /** The ground of the drawing and how many pixels across it gets. */
  grid: readonly [width: number, height: number];
  pixels: number;
  content: string;
  /** Packs a JPEG with the best quality that stays below this; else it becomes a PNG. */
  kilobytes?: number;
};

/** The browser reads the pixels back, so nothing else has to understand its pictures. */
async function packFlat(page: Page): Promise<Buffer> {
  const picture = await page.screenshot({ omitBackground: true });
  const { width, pixels } = await page.evaluate(async (data) => {
    const image = new Image();
    image.src = `data:image/png;base64,${data}`;
    await image.decode();
    const canvas = document.createElement('canvas');
    canvas.width = image.width;
    canvas.height = image.height;
    const pen = canvas.getContext('2d');
    if (!pen) throw new Error('No canvas');
    pen.drawImage(image, 0, 0);
    const points = pen.getImageData(0, 0, image.width, image.height).data;
    let text = '';
    for (let start = 0; start < points.length; start += 8192) {
      text += String.fromCharCode(...points.subarray(start, start + 8192));
    }
    return { width: image.width, pixels: btoa(text) };
  }, picture.toString('base64'));
  return indexedPng(Buffer.from(pixels, 'base64'), width);
}

async function packSoft(page: Page, kilobytes: number): Promise<Buffer> {
  for (let quality = 88; quality > 30; quality -= 3) {
    const data = await page.screenshot({ type: 'jpeg', quality });
    if (data.length <= kilobytes * 1024) return data;
  }
  throw new Error(`Does not fit into ${kilobytes} KB`);
}

/** Turns drawings into picture files, with the help of a browser. */
export async function openStudio() {
  const browser = await launchBrowser();
  const style = `${fontFaces()}body{margin:0}svg{display:block}`;

  async function paint({ grid: [width, height], pixels, content, kilobytes }: Sheet) {
    const page = await browser.newPage({
      viewport: { width, height },
      deviceScaleFactor: pixels / width,
    });
    try {
      await page.setContent(
        `<style>${style}</style><svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`,
      );
      await page.evaluate('document.fonts.ready');
      return kilobytes === undefined ? await packFlat(page) : await packSoft(page, kilobytes);
    } finally {
      await page.close();
    }
  }

  return { paint, close: () => browser.close() };
}
