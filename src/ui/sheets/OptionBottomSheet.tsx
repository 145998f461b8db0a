import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
  type PropsWithChildren,
  type Ref,
} from 'react';

import { ErrorBoundary } from '@/ui/components/ErrorBoundary';

import { BehindSheet } from './BehindSheet';
import type { OptionBottomSheetHandle } from './bottomSheetOption';
import type { MirvoBottomSheetHandle } from './MirvoBottomSheet';
import { setSheetLeaving } from './pauseBetweenSheets';
import { SheetBackButton } from './SheetBackButton';
import { createSheetHost } from './sheetHost';
import { useSheetParts } from './useSheetParts';

type OptionBottomSheetProps = PropsWithChildren<{ ref: Ref<OptionBottomSheetHandle> }>;

/** A sheet host: draws the one option that it holds over its children. */
export function OptionBottomSheet({ ref, children }: OptionBottomSheetProps) {
  const [host] = useState(createSheetHost);
  const hosted = useSyncExternalStore(host.subscribe, host.current, host.current);
  const sheet = useRef<MirvoBottomSheetHandle>(null);

  const handleClosed = () => {
    setSheetLeaving(false);
    host.closed();
  };
  const parts = useSheetParts(hosted !== undefined, handleClosed);

  const forceClose = () => {
    if (sheet.current) sheet.current.forceClose();
    else handleClosed();
  };
  const close = () => {
    if (!host.current()?.option.preventClosingUnlessClickButton) forceClose();
  };

  useImperativeHandle(ref, () => ({
    open: host.open,
    update: host.update,
    close,
    forceClose,
    remove: handleClosed,
    getSheetId: host.getSheetId,
  }));
  useEffect(() => () => setSheetLeaving(false), []);

  const life = {
    onStateChange: (isOpening: boolean) => {
      setSheetLeaving(!isOpening);
      hosted?.option.onStateChange?.(isOpening);
    },
    onClose: handleClosed,
  };

  return (
    <>
      <BehindSheet isCovered={hosted !== undefined}>{children}</BehindSheet>
      {hosted && <SheetBackButton onPress={close} />}
      {hosted && parts && (
        <ErrorBoundary
          key={hosted.view}
          section="sheet"
          fallback={(redraw) => <parts.CrashedSheet ref={sheet} {...life} onRetry={redraw} />}
        >
          <parts.MirvoBottomSheet
            {...hosted.option}
            sheetId={host.getSheetId()}
            ref={sheet}
            defaultIndex={0}
            {...life}
          />
        </ErrorBoundary>
      )}
    </>
  );
}
