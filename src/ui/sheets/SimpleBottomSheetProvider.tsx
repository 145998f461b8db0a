import { createContext, useContext, useRef, useState, type PropsWithChildren } from 'react';

import { ErrorBoundary } from '@/ui/components/ErrorBoundary';
import { useLeaving } from '@/ui/hooks/useLeaving';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';

import { BehindSheet } from './BehindSheet';
import type { SheetViewHandle } from './SheetView';
import type { SimpleBottomSheetOption } from './SimpleSheet';
import { useSheetParts } from './useSheetParts';

export type { SimpleBottomSheetOption } from './SimpleSheet';

type SimpleBottomSheet = {
  /** Replaces the sheet that is showing. */
  open: (option: SimpleBottomSheetOption) => void;
  close: () => void;
};

type HeldSheet = { option?: SimpleBottomSheetOption; view: number };

const SimpleBottomSheetContext = createContext<SimpleBottomSheet | undefined>(undefined);

export function useSimpleBottomSheet(): SimpleBottomSheet {
  const sheet = useContext(SimpleBottomSheetContext);
  if (!sheet) {
    throw new Error('useSimpleBottomSheet must be used within SimpleBottomSheetProvider');
  }
  return sheet;
}

/** Comes with the sheet, so that it is asked before the screen that was there first. */
function ScreenBackButton({ onPress }: { onPress: () => void }) {
  useFocusedBackHandler(onPress);
  return null;
}

/** A sheet of one screen, which it wraps, for one piece of content without buttons. */
export function SimpleBottomSheetProvider({ children }: PropsWithChildren) {
  // A sheet that follows a closed one needs a new view, as the old one stands in its closed position.
  const [{ option, view }, setHeld] = useState<HeldSheet>({ view: 0 });
  const sheet = useRef<SheetViewHandle>(null);

  const open = (next: SimpleBottomSheetOption) => setHeld((held) => ({ ...held, option: next }));
  const handleClosed = () => {
    setHeld((held) => ({ view: held.view + 1 }));
    option?.onClose?.();
  };
  const parts = useSheetParts(option !== undefined, handleClosed);

  useLeaving(() => {
    if (option) handleClosed();
  });

  const close = () => {
    if (sheet.current) sheet.current.close();
    else if (option) handleClosed();
  };

  return (
    <SimpleBottomSheetContext value={{ open, close }}>
      <BehindSheet isCovered={option !== undefined}>{children}</BehindSheet>
      {option && <ScreenBackButton onPress={close} />}
      {option && parts && (
        <ErrorBoundary
          key={view}
          section="sheet"
          fallback={(redraw) => <parts.CrashedSheet onRetry={redraw} onClose={handleClosed} />}
        >
          <parts.SimpleSheet
            ref={sheet}
            option={option}
            onPressBackdrop={close}
            onClosed={handleClosed}
          />
        </ErrorBoundary>
      )}
    </SimpleBottomSheetContext>
  );
}
