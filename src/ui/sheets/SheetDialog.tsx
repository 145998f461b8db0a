import { useState, type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { createListeners } from '@/platform/createListeners';
import { FocusTrap } from '@/ui/overlays/FocusTrap';

import { SheetTouchContext } from './useTouchInSheet';

type SheetDialogProps = PropsWithChildren<{
  title?: string;
  onHeight?: (height: number) => void;
}>;

/** Keeps the keyboard and screen readers within the sheet. */
export function SheetDialog({ title, onHeight, children }: SheetDialogProps) {
  const [touchListeners] = useState(() => createListeners());
  return (
    <FocusTrap
      role="dialog"
      aria-label={title}
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      onStartShouldSetResponderCapture={() => {
        touchListeners.tell();
        return false;
      }}
      style={StyleSheet.absoluteFill}
    >
      <SheetTouchContext value={touchListeners}>{children}</SheetTouchContext>
    </FocusTrap>
  );
}
