import { useEffect, useRef, useState, type PropsWithChildren } from 'react';

import type { OptionBottomSheetHandle } from './bottomSheetOption';
import { OptionBottomSheet } from './OptionBottomSheet';
import { createSheetController } from './sheetController';
import { BottomSheetContext } from './useBottomSheet';

/** Owns the app's one general-purpose bottom sheet. */
export function BottomSheetProvider({ children }: PropsWithChildren) {
  const [controller] = useState(createSheetController);
  const host = useRef<OptionBottomSheetHandle>(null);

  useEffect(() => {
    // Stays registered for the whole run.
    controller.addBottomSheet(host);
  }, [controller]);

  return (
    <BottomSheetContext value={{ ...controller.host, addBottomSheet: controller.addBottomSheet }}>
      <OptionBottomSheet ref={host}>{children}</OptionBottomSheet>
    </BottomSheetContext>
  );
}
