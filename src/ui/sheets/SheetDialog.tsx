import { StyleSheet, View } from 'react-native';

import type { SheetDialogProps } from './sheetDialogProps';

/** Keeps screen readers within the sheet. */
export function SheetDialog({ title, onHeight, children }: SheetDialogProps) {
  return (
    <View
      accessibilityViewIsModal
      aria-label={title}
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => onHeight?.(nativeEvent.layout.height)}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}
