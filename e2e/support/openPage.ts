import type { FrameLocator } from 'playwright-core';

import type { RunningApp } from './startApp';

/** Opens a page of the web front end in the app's web view. */
export async function openPage(
  { page, url, backend }: RunningApp,
  html: string,
): Promise<FrameLocator> {
  await page.route(`${backend.url}/event`, (route) =>
    route.fulfill({
      contentType: 'text/html',
      headers: { 'access-control-allow-origin': '*' },
      body: html,
    }),
  );
  await page.goto(`${url}/web-view?uri=/event&title=Event`);
  const frame = page.frameLocator('iframe');
  await frame.getByRole('heading').waitFor();
  return frame;
}
