import { reportBugsnag } from '@/core/crash';

import type { OptionBottomSheetHandle } from './bottomSheetOption';

/**
 * The press of a button that a sheet draws itself: runs the caller's handler to its end and closes
 * the sheet, unless the handler has opened the next one. Taps that come meanwhile, or while the sheet
 * goes down, would pay twice. A failure leaves the sheet open for another try.
 */
export function thenClose(host: OptionBottomSheetHandle) {
  let isPressed = false;
  return async (handle: () => void | Promise<void>) => {
    if (isPressed) return;
    isPressed = true;
    const sheetId = host.getSheetId();
    try {
      await handle();
      if (host.getSheetId() === sheetId) host.close();
    } catch (error) {
      isPressed = false;
      reportBugsnag(error, { section: 'bottomSheet', values: {} });
    }
  };
}
