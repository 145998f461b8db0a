import { StyleSheet } from 'react-native';

import { Typography } from '@/ui/components/Typography';

import { useChatStyle } from './chatStyle';
import { formatDay } from './dateTexts';

/** Stands between the messages of two days and names the later one. */
export function DateSeparator({ date }: { date: Date }) {
  const { dateSeparator } = useChatStyle();
  return (
    <Typography
      variant="caption1M"
      color={dateSeparator.text.color}
      align="center"
      style={styles.text}
    >
      {formatDay(date)}
    </Typography>
  );
}

const styles = StyleSheet.create({ text: { paddingVertical: 8, marginBottom: 16 } });
