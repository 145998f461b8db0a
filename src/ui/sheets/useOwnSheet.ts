import { useEffect, useRef } from 'react';

import type { BottomSheetOption } from './bottomSheetOption';
import { useBottomSheet } from './useBottomSheet';

/** Opens a sheet that asks about its caller, and takes it away when the caller goes first. */
export function useOwnSheet(): (option: BottomSheetOption) => void {
  const { open, forceClose, getSheetId } = useBottomSheet();
  const sheetId = useRef<number>(undefined);

  useEffect(
    () => () => {
      if (sheetId.current !== undefined && getSheetId() === sheetId.current) forceClose();
    },
    [forceClose, getSheetId],
  );

  return (option) => {
    if (open(option)) sheetId.current = getSheetId();
  };
}
