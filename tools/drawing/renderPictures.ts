/**
 * Writes the app's scene pictures: `npx tsx tools/drawing/renderPictures.ts [part of a name]`.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium, type Page } from 'playwright-core';

import { indexedPng } from './indexedPng';
import { pictures, type Picture } from './pictures';
import { fontFaces } from './scenes/lettered';

const PICTURES = join(__dirname, '../../src/assets/png');

/** The browser reads the pixels back, so nothing else has to understand its pictures. */
async function packFlat(page: Page, picture: Buffer): Promise<Buffer> {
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

async function pack(page: Page, { file, kilobytes = Infinity }: Picture): Promise<Buffer> {
  if (file.endsWith('.png')) return packFlat(page, await page.screenshot({ omitBackground: true }));
  for (let quality = 88; quality > 30; quality -= 3) {
    const data = await page.screenshot({ type: 'jpeg', quality });
    if (data.length <= kilobytes * 1024) return data;
  }
  throw new Error(`${file} does not fit into ${kilobytes} KB`);
}

async function render(wanted = '') {
  mkdirSync(PICTURES, { recursive: true });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: ['--no-sandbox', '--disable-background-networking'],
  });
  const style = `${fontFaces()}body{margin:0}svg{display:block}`;
  try {
    for (const picture of pictures.filter(({ file }) => file.includes(wanted))) {
      const [width, height] = picture.grid;
      const page = await browser.newPage({
        viewport: { width, height },
        deviceScaleFactor: picture.pixels / width,
      });
      await page.setContent(
        `<style>${style}</style><svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${picture.draw()}</svg>`,
      );
      await page.evaluate('document.fonts.ready');
      const data = await pack(page, picture);
      writeFileSync(join(PICTURES, picture.file), data);
      console.log(`${picture.file} ${Math.round(data.length / 1024)} KB`);
      await page.close();
    }
  } finally {
    await browser.close();
  }
}

render(process.argv[2]).catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
