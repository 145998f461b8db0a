import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Typography } from '@/ui/components/Typography';

import type { HistoryItem } from './historyItem';
import { shortenNumber } from './shortenNumber';

/** One change of the balance. */
export function StoreHistoryItem({ item }: { item: HistoryItem }) {
  const { t } = useTranslation();
  const { date, expiryDate, content, description, increment, balance } = item;
  const isCredit = increment >= 0;
  return (
    <View style={styles.row}>
      <Typography color="black-op-40" style={styles.date}>
        {date}
      </Typography>
      <View style={styles.content}>
        <Typography variant="bigBody2Sb" numberOfLines={1}>
          {content}
        </Typography>
        {expiryDate !== undefined && (
          <Typography variant="caption1M" color="black-op-40" numberOfLines={1}>
            {`${expiryDate} ${t('소멸 예정.t')}`}
          </Typography>
        )}
        {description !== undefined && (
          <Typography variant="caption1M" color="black-op-40" numberOfLines={1}>
            {description}
          </Typography>
        )}
      </View>
      <View style={styles.amounts}>
        <Typography variant="bigBody2Sb" color={isCredit ? 'noti-green' : 'noti-red'}>
          {isCredit ? `+${increment}` : increment}
        </Typography>
        <Typography variant="caption1M" color="black-op-40">
          {`${t('잔여.t')} ${shortenNumber(balance, { fixed: 1 })}`}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 68, paddingHorizontal: 16 },
  date: { width: 110 },
  content: { flex: 1, marginRight: 12 },
  amounts: { alignItems: 'flex-end' },
});
