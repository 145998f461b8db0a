import type { RunningApp } from './startApp';

/** A message arrives while the app is in use, and the user goes where its banner leads. */
export async function followBanner({ page }: RunningApp, path: string) {
  await page.evaluate((message) => globalThis.__push?.(message), {
    data: {
      type: 'any',
      display: JSON.stringify({ internal_body: 'News!', action: `mirvo://${path}` }),
    },
  });
  const banner = page.getByText('News!');
  await banner.click();
  await banner.waitFor({ state: 'detached' });
}
