import { createContext, useContext } from 'react';

import type { OptionBottomSheetHandle } from './bottomSheetOption';
import { createSheetController, type OpenSheet, type SheetController } from './sheetController';
import { createTypedOpeners, type TypedOpeners, type TypedSheets } from './typedOpeners';

export type BottomSheetOperations = OptionBottomSheetHandle &
  Pick<SheetController, 'addBottomSheet' | 'typed'> &
  TypedOpeners;

/** A controller without a host shows nothing and answers "close" at once. */
function operationsWithoutHost(): BottomSheetOperations {
  const controller = createSheetController();
  const openNothing: OpenSheet<unknown> = (_options, host) => host.open({});
  const noSheets = new Proxy({} as TypedSheets, { get: () => openNothing });
  return {
    ...controller.host,
    ...createTypedOpeners(controller, noSheets),
    addBottomSheet: () => ({ remove: () => undefined }),
    typed: controller.typed,
  };
}

export const BottomSheetContext = createContext(operationsWithoutHost());

/** The app-wide bottom sheet. Outside its provider every operation does nothing. */
export const useBottomSheet = () => useContext(BottomSheetContext);
