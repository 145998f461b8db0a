import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { useIsLowWindow } from '@/ui/hooks/useIsLowWindow';

/** Chips beside each other, in as many rows as they need. */
export const ChipRow = ({ children }: PropsWithChildren) => (
  <View style={[styles.row, useIsLowWindow() && styles.dense]}>{children}</View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, pointerEvents: 'none' },
  dense: { gap: 6 },
});
