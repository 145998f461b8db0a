import { createContext, useContext } from 'react';

import type { OptionBottomSheetHandle } from './bottomSheetOption';
import type { SheetController } from './sheetController';

export type BottomSheetOperations = OptionBottomSheetHandle &
  Pick<SheetController, 'addBottomSheet'>;

const nothing = () => undefined;

export const BottomSheetContext = createContext<BottomSheetOperations>({
  open: () => false,
  update: nothing,
  close: nothing,
  forceClose: nothing,
  addBottomSheet: () => ({ remove: nothing }),
});

/** The app-wide bottom sheet. Outside its provider every operation does nothing. */
export const useBottomSheet = () => useContext(BottomSheetContext);
