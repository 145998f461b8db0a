import type { Locator, Page } from 'playwright-core';

/** Milliseconds from the start of the page's loading until a text or control stood uncovered. */
export async function timeToUsableScreen(page: Page): Promise<number> {
  const time = await page.waitForFunction(
    () => {
      // Texts of the app name their direction.
      const contents = document.querySelectorAll('[role=button], a[href], input, [dir=auto]');
      const isReachable = [...contents].some((content) => {
        const { x, y, width, height } = content.getBoundingClientRect();
        const top = document.elementFromPoint(x + width / 2, y + height / 2);
        return width > 0 && height > 0 && top !== null && content.contains(top);
      });
      return isReachable && performance.now();
    },
    undefined,
    { polling: 'raf', timeout: 30_000 },
  );
  return Number(await time.jsonValue());
}

/** Milliseconds from the start of the page's loading until its first text or picture stood there. */
export async function timeToFirstPaint(page: Page): Promise<number> {
  // The browser notes it once the frame is on the screen, which is later than the page can be used.
  const time = await page.waitForFunction(
    () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime,
  );
  return Number(await time.jsonValue());
}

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
