/**
 * Writes the app's icons and splash pictures: `npx tsx tools/drawing/renderBrand.ts`.
 * The drawings come from the app's own mascot, so a change to it shows here after a new run.
 */
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { launchBrowser } from '../../e2e/support/browser';
import { brandPictures, svgDocument } from './brandSources';

const IMAGES = join(__dirname, '../../src/assets/images');

async function render() {
  mkdirSync(IMAGES, { recursive: true });
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage();
    for (const { file, side, draw } of brandPictures) {
      await page.setViewportSize({ width: side, height: side });
      await page.setContent(
        `<style>body{margin:0}svg{display:block;width:${side}px;height:${side}px}</style>${svgDocument(draw())}`,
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
