import { sleep } from '@/core/sleep';

/** Milliseconds that a flow leaves between one sheet's end and its next sheet. */
const pauses = {
  afterSheet: 300,
  afterMenu: 500,
  /** A refused spark shows its toast first. */
  afterRefusedSpark: 500,
  /** The question before it came to nothing, which wants a moment to be seen. */
  afterRefusal: 500,
};

let isLeaving = false;
let waiting: (() => void)[] = [];

/** The app-wide sheet reports here when it starts to leave, and when it has gone or stays after all. */
export function setSheetLeaving(nowLeaving: boolean) {
  isLeaving = nowLeaving;
  if (isLeaving) return;
  waiting.forEach((goOn) => goOn());
  waiting = [];
}

/**
 * The one pause that flows keep before they open a sheet after another one.
 *
 * A sheet that opens while the last one is still leaving would leave with it, so on a busy device
 * the pause lasts until the last one has gone.
 */
export async function pauseBetweenSheets(reason: keyof typeof pauses = 'afterSheet') {
  await sleep(pauses[reason]);
  if (isLeaving) await new Promise<void>((goOn) => waiting.push(goOn));
}
