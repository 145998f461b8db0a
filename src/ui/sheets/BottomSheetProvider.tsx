import { useEffect, useRef, useState, type PropsWithChildren } from 'react';

import type { OptionBottomSheetHandle } from './bottomSheetOption';
import { OptionBottomSheet } from './OptionBottomSheet';
import { createSheetController } from './sheetController';
import type { StoreSheets } from './storeSheets';
import { createTypedOpeners } from './typedOpeners';
import { BottomSheetContext } from './useBottomSheet';
import { useTypedSheets } from './useTypedSheets';

/** Without the store nothing is for sale: its sheets end before they show. */
const nothingForSale: StoreSheets = {
  openPurchaseBottomSheet: ({ onClose }) => onClose?.(),
  openSubscriptionBottomSheet: ({ onClose }) => onClose?.(),
};

type BottomSheetProviderProps = PropsWithChildren<{ storeSheets?: StoreSheets }>;

/** Owns the app's one general-purpose bottom sheet. */
export function BottomSheetProvider({
  storeSheets = nothingForSale,
  children,
}: BottomSheetProviderProps) {
  const [controller] = useState(createSheetController);
  const host = useRef<OptionBottomSheetHandle>(null);
  const typedSheets = useTypedSheets(storeSheets);

  useEffect(() => {
    // Stays registered for the whole run.
    controller.addBottomSheet(host);
  }, [controller]);

  const operations = {
    ...controller.host,
    ...createTypedOpeners(controller, typedSheets),
    addBottomSheet: controller.addBottomSheet,
  };
  return (
    <BottomSheetContext value={operations}>
      <OptionBottomSheet ref={host}>{children}</OptionBottomSheet>
    </BottomSheetContext>
  );
}
