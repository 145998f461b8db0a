import { StyleSheet, View } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

/** Which of a person's pages is shown. */
export const BasePagination = ({ length, index }: { length: number; index: number }) => (
  <View style={styles.row}>
    {Array.from({ length }, (_, page) => (
      <View key={page} style={[styles.mark, page === index && styles.current]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, width: '100%', pointerEvents: 'none' },
  mark: { flex: 1, height: 3, borderRadius: 1.5, backgroundColor: MirvoColor.WhiteOp20 },
  current: { backgroundColor: MirvoColor.WhiteOp60 },
});
