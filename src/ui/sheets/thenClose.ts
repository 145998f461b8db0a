import { reportBugsnag } from '@/core/crash';

import type { OptionBottomSheetHandle } from './bottomSheetOption';

/**
 * The press of a button that a sheet draws itself: runs the caller's handler to its end and closes
 * the sheet. Taps that come meanwhile, or while the sheet goes down, would pay twice. A failure
 * leaves the sheet open for another try.
 */
export function thenClose(host: OptionBottomSheetHandle) {
  let isPressed = false;
  return async (handle: () => void | Promise<void>) => {
    if (isPressed) return;
    isPressed = true;
    try {
      await handle();
      host.close();
    } catch (error) {
      isPressed = false;
      reportBugsnag(error, { section: 'bottomSheet', values: {} });
    }
  };
}
