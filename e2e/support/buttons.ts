import type { Page } from 'playwright-core';

/** The buttons on the screen in front, by their whole names; of several, the first. */
export function buttonsOf(page: Page) {
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).first();
  return {
    button,
    press: (name: string | RegExp) => button(name).click(),
    leaves: (name: string) => () => button(name).waitFor({ state: 'detached' }),
  };
}
