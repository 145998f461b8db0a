import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';

import { FocusTrap } from '@/ui/overlays/FocusTrap';

type SheetDialogProps = PropsWithChildren<{
  title?: string;
  onHeight?: (height: number) => void;
}>;

/** Keeps the keyboard and screen readers within the sheet. */
export const SheetDialog = ({ title, onHeight, children }: SheetDialogProps) => (
  <FocusTrap
    role="dialog"
    aria-label={title}
    pointerEvents="box-none"
    onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
    style={StyleSheet.absoluteFill}
  >
    {children}
  </FocusTrap>
);
