import { useCallback, useEffect, useRef } from 'react';

import type { BottomSheetOption } from './bottomSheetOption';
import { useBottomSheet } from './useBottomSheet';

/** For a sheet that asks about its caller: it goes when its caller does, or says so. */
export function useOwnSheet() {
  const { open, forceClose, getSheetId } = useBottomSheet();
  const sheetId = useRef<number>(undefined);

  const close = useCallback(() => {
    if (sheetId.current !== undefined && getSheetId() === sheetId.current) forceClose();
  }, [forceClose, getSheetId]);
  useEffect(() => close, [close]);

  return {
    open(option: BottomSheetOption) {
      if (open(option)) sheetId.current = getSheetId();
    },
    close,
  };
}
