import { setTimeout as sleep } from 'node:timers/promises';

/** Waits until the condition holds; what pages show is better awaited with their locators. */
export async function until(
  what: string,
  condition: () => boolean | Promise<boolean>,
  ms = 20_000,
): Promise<void> {
  const end = Date.now() + ms;
  while (!(await condition())) {
    if (Date.now() > end) throw new Error(`Waited ${ms} ms in vain: ${what}`);
    await sleep(50);
  }
}
