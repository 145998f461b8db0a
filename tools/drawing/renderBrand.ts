/**
 * Writes the app's icons and splash pictures: `npx tsx tools/drawing/renderBrand.ts`.
 * The drawings come from the app's own mascot, so a change to it shows here after a new run.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium } from 'playwright-core';

import { brandPictures, svgDocument } from './brandSources';

const SOURCES = join(__dirname, 'sources');
const IMAGES = join(__dirname, '../../src/assets/images');

async function render() {
  mkdirSync(SOURCES, { recursive: true });
  mkdirSync(IMAGES, { recursive: true });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium',
    args: ['--no-sandbox', '--disable-background-networking'],
  });
  try {
    const page = await browser.newPage();
    for (const { file, side, draw } of brandPictures) {
      const svg = svgDocument(draw());
      writeFileSync(join(SOURCES, `${file}.svg`), svg);
      await page.setViewportSize({ width: side, height: side });
      await page.setContent(
        `<style>body{margin:0}svg{display:block;width:${side}px;height:${side}px}</style>${svg}`,
      );
      await page.screenshot({ path: join(IMAGES, `${file}.png`), omitBackground: true });
    }
  } finally {
    await browser.close();
  }
}

render().catch((error: unknown) => {
  console.error(error);
  process.exitCode = 1;
});
