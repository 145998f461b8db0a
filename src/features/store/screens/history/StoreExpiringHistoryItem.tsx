import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import type { ExpiringBalance } from '@/core/api/records/store';
import { Typography } from '@/ui/components/Typography';
import { BiscuitColored } from '@/ui/icons/BiscuitColored';
import { MirvoColor } from '@/ui/tokens/colors';

import { toShortDate } from './historyItem';

/** Biscuits that go on the same day. */
export function StoreExpiringHistoryItem({ item }: { item: ExpiringBalance }) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Typography color="black-op-40" style={styles.date}>
        {t('{{value}}에 소멸 예정.t', { value: toShortDate(item.expiredAt) })}
      </Typography>
      <BiscuitColored size={20} color={MirvoColor.BlackOp20} />
      <Typography variant="bigBody2Sb">{item.amount}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 44,
    paddingHorizontal: 16,
  },
  date: { flex: 1 },
});
