import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';

/** One fact about a running plan. */
export const BottomInfoItem = ({ title, value }: { title: string; value: string }) => (
  <View style={styles.row}>
    <Typography variant="caption1M" color="black-op-60">
      {title}
    </Typography>
    <Typography variant="caption1M" color="black-op-40" align="right" style={styles.value}>
      {value}
    </Typography>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  value: { flexShrink: 1 },
});
