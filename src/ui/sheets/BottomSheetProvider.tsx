import { useEffect, useRef, useState, type PropsWithChildren } from 'react';

import { useScreenChange } from '@/ui/hooks/useScreenChange';

import type { OptionBottomSheetHandle } from './bottomSheetOption';
import { OptionBottomSheet } from './OptionBottomSheet';
import { createSheetController } from './sheetController';
import { BottomSheetContext } from './useBottomSheet';

/** Owns the app's one general-purpose bottom sheet. */
export function BottomSheetProvider({ children }: PropsWithChildren) {
  const host = useRef<OptionBottomSheetHandle>(null);
  const [controller] = useState(createSheetController);

  useEffect(() => controller.connect(host), [controller]);
  useScreenChange(() => controller.removeLeftSheet());

  return (
    <BottomSheetContext value={controller}>
      <OptionBottomSheet ref={host}>{children}</OptionBottomSheet>
    </BottomSheetContext>
  );
}
