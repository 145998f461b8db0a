import { until } from './expect';
import type { RunningApp } from './startApp';

/** A second tap within this time would not turn the page. */
const PAGE_TURN_MS = 250;

/** Gives the same of the two answers to all questions: the first make an ESFJ, the second an INTP. */
export async function answerAll({ page }: RunningApp, option: 0 | 1) {
  const progress = page.getByRole('progressbar');
  for (let question = 1; question <= 16; question += 1) {
    await until(
      `question ${question} is up`,
      async () => (await progress.getAttribute('aria-valuenow')) === String(question),
    );
    await page.waitForTimeout(PAGE_TURN_MS);
    await page.getByRole('radio').nth(option).click();
  }
}
