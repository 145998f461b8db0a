import type { Locator, Page } from 'playwright-core';

async function timeToContent(page: Page, mustBeUncovered: boolean): Promise<number> {
  const time = await page.waitForFunction(
    (isCoverAnObstacle) => {
      // Texts of the app name their direction.
      const contents = document.querySelectorAll('[role=button], a[href], input, [dir=auto]');
      const isThere = [...contents].some((content) => {
        const { x, y, width, height } = content.getBoundingClientRect();
        if (width === 0 || height === 0) return false;
        const top = document.elementFromPoint(x + width / 2, y + height / 2);
        return !isCoverAnObstacle || (top !== null && content.contains(top));
      });
      return isThere && performance.now();
    },
    mustBeUncovered,
    { polling: 'raf', timeout: 30_000 },
  );
  return Number(await time.jsonValue());
}

/** Milliseconds from the start of the page's loading until a text or control was drawn, if only under the splash. */
export const timeToDrawnScreen = (page: Page) => timeToContent(page, false);

/** Milliseconds from the start of the page's loading until a text or control stood uncovered. */
export const timeToUsableScreen = (page: Page) => timeToContent(page, true);

/** Milliseconds from the start of the page's loading until its first text or picture stood there. */
export const timeToFirstPaint = (page: Page): Promise<number> =>
  page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? NaN);

/** Milliseconds from a press on the tab until its screen has been drawn. */
export const timeToChangeTab = (tab: Locator): Promise<number> =>
  tab.evaluate(async (element) => {
    const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
    const start = performance.now();
    (element as HTMLElement).click();
    while (element.getAttribute('aria-selected') !== 'true') await nextFrame();
    await nextFrame();
    await nextFrame();
    return performance.now() - start;
  });

export function median(values: readonly number[]): number {
  const sorted = [...values].sort((one, other) => one - other);
  return sorted[Math.floor(sorted.length / 2)] ?? NaN;
}
