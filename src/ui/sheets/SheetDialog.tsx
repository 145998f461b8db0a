import { StyleSheet, View } from 'react-native';

import type { SheetDialogProps } from './sheetDialogProps';

/** Keeps screen readers within the sheet. */
export function SheetDialog({ title, children }: SheetDialogProps) {
  return (
    <View
      accessibilityViewIsModal
      aria-label={title}
      pointerEvents="box-none"
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}
