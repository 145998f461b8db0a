import type { Page } from 'playwright-core';

/** The first touch of the map brings the guide, and does nothing else. */
export async function readMapGuide(page: Page) {
  const step = (text: string) => page.getByRole('button', { name: text });
  await page.waitForTimeout(600);
  await page.mouse.click(195, 400);
  for (const text of ['자동 위치 업데이트를', '주변 동네를', '주변 인기 동네에']) {
    await step(text).click();
    // Steps that follow too fast are not taken.
    await page.waitForTimeout(350);
  }
  await step('주변 인기 동네에').waitFor({ state: 'detached' });
}
