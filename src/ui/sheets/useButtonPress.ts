import { useRef, useState } from 'react';

import { reportBugsnag } from '@/core/crash';

import type { BottomSheetButtonOption } from './bottomSheetOption';
import { LATEST_END_MS, SHEET_ANIMATION_MS } from './closingWatch';

/** Presses a sheet's buttons and names the one whose handler is still at work. */
export function useButtonPress(close: () => void) {
  const [busyLabel, setBusyLabel] = useState<string>();
  const goneAt = useRef(0);

  const press = async ({ label, loading, onPress, onClose }: BottomSheetButtonOption) => {
    // The buttons can still be tapped while the sheet goes down.
    if (loading || Date.now() < goneAt.current) return;
    try {
      const answer = onPress();
      if (typeof answer !== 'boolean') setBusyLabel(label);
      if (!(await answer)) return;
      goneAt.current = Date.now() + LATEST_END_MS;
      close();
      if (onClose) setTimeout(onClose, SHEET_ANIMATION_MS);
    } catch (error) {
      reportBugsnag(error, { section: 'bottomSheet', values: { label } });
    } finally {
      setBusyLabel(undefined);
    }
  };

  return { press, busyLabel };
}
