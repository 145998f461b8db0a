import { StyleSheet } from 'react-native';

import { Typography } from '@/ui/components/Typography';

import { formatDay } from '../../parts/dateTexts';

/** Stands between the messages of two days and names the later one. */
export function DateSeparator({ date }: { date: Date }) {
  return (
    <Typography variant="caption1M" color="black-op-80" align="center" style={styles.text}>
      {formatDay(date)}
    </Typography>
  );
}

const styles = StyleSheet.create({ text: { paddingVertical: 8, marginBottom: 16 } });
