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

/** What a page shows once it has come to rest: lists draw a few rows at a time, and sheets move. */
export async function settled<Shown>(read: () => Promise<Shown>): Promise<Shown> {
  let shown = await read();
  await until('the page has come to rest', async () => {
    await sleep(400);
    const before = shown;
    shown = await read();
    return shown === before;
  });
  return shown;
}
