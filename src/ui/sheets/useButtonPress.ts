import { useState } from 'react';

import { reportBugsnag } from '@/core/crash';

import type { BottomSheetButtonOption } from './bottomSheetOption';
import { SHEET_ANIMATION_MS } from './closingWatch';

/** Presses a sheet's buttons and names the one whose handler is still at work. */
export function useButtonPress(close: () => void) {
  const [busyLabel, setBusyLabel] = useState<string>();

  const press = async ({ label, loading, onPress, onClose }: BottomSheetButtonOption) => {
    if (loading) return;
    try {
      const answer = onPress();
      if (typeof answer !== 'boolean') setBusyLabel(label);
      if (!(await answer)) return;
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
