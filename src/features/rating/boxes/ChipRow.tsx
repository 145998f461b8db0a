import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** Chips beside each other, in as many rows as they need. */
export const ChipRow = ({ children }: PropsWithChildren) => (
  <View style={styles.row}>{children}</View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, pointerEvents: 'none' },
});
