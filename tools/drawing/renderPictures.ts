/**
 * Writes the app's scene pictures: `npx tsx tools/drawing/renderPictures.ts [part of a name]`.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium, type Page } from 'playwright-core';

import { pictures, type Picture } from './pictures';

const PICTURES = join(__dirname, '../../src/assets/png');

async function pack(page: Page, { file, kilobytes = Infinity }: Picture): Promise<Buffer> {
  if (file.endsWith('.png')) return page.screenshot({ omitBackground: true });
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
  try {
    for (const picture of pictures.filter(({ file }) => file.includes(wanted))) {
      const [width, height] = picture.grid;
      const page = await browser.newPage({
        viewport: { width, height },
        deviceScaleFactor: picture.pixels / width,
      });
      await page.setContent(
        `<style>body{margin:0}svg{display:block}</style><svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${picture.draw()}</svg>`,
      );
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
