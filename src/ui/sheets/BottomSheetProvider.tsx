import { useEffect, useRef, useState, type PropsWithChildren } from 'react';

import { ErrorBoundary } from '@/ui/components/ErrorBoundary';

import type { OptionBottomSheetHandle } from './bottomSheetOption';
import { lateTypedSheets } from './lateTypedSheets';
import { OptionBottomSheet } from './OptionBottomSheet';
import { createSheetController } from './sheetController';
import { createTypedOpeners } from './typedOpeners';
import { BottomSheetContext } from './useBottomSheet';
import { createWaitingSheets } from './waitingSheets';

/** Owns the app's one general-purpose bottom sheet. */
export function BottomSheetProvider({ children }: PropsWithChildren) {
  const [isWanted, setIsWanted] = useState(false);
  const { part: TypedSheets, error, retry } = lateTypedSheets.usePart(isWanted);
  const [controller] = useState(createSheetController);
  const [typedSheets] = useState(() =>
    createWaitingSheets(() => {
      setIsWanted(true);
      retry();
    }),
  );
  const [operations] = useState(() => ({
    ...controller.host,
    ...createTypedOpeners(controller, typedSheets.openers),
    addBottomSheet: controller.addBottomSheet,
    typed: controller.typed,
  }));
  const host = useRef<OptionBottomSheetHandle>(null);

  useEffect(() => {
    // Stays registered for the whole run.
    controller.addBottomSheet(host);
  }, [controller]);

  useEffect(() => {
    if (error) typedSheets.giveUp();
  }, [error, typedSheets]);

  return (
    <BottomSheetContext value={operations}>
      {TypedSheets && (
        <ErrorBoundary section="typed sheets" fallback={() => null}>
          <TypedSheets onChange={typedSheets.arrive} />
        </ErrorBoundary>
      )}
      <OptionBottomSheet ref={host}>{children}</OptionBottomSheet>
    </BottomSheetContext>
  );
}
