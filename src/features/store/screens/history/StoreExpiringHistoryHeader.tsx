import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Typography } from '@/ui/components/Typography';
import { BiscuitColored } from '@/ui/icons/BiscuitColored';
import { GraphicNumbers } from '@/ui/illustrations/GraphicNumbers';
import { MirvoColor } from '@/ui/tokens/colors';

import { HeaderDivider, type DividerStyle } from './HeaderDivider';
import { EXPIRING_DAYS } from './useStoreExpiringBalances';

type StoreExpiringHistoryHeaderProps = {
  totalExpiringBalance: number;
  dividerStyle?: DividerStyle;
};

export function StoreExpiringHistoryHeader({
  totalExpiringBalance,
  dividerStyle,
}: StoreExpiringHistoryHeaderProps) {
  const { t } = useTranslation();
  return (
    <View>
      <View style={styles.texts}>
        <View style={styles.total}>
          <BiscuitColored size={24} color={MirvoColor.BlackOp20} />
          <GraphicNumbers value={totalExpiringBalance} height={24} />
          <Typography variant="titleB">{t('소멸 예정.t')}</Typography>
        </View>
        <Typography variant="body2Sb" color="black-op-40">
          {t('{{days}}일 내 소멸됩니다.t', { days: EXPIRING_DAYS })}
        </Typography>
      </View>
      <HeaderDivider style={dividerStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { height: 85, justifyContent: 'center', gap: 4, paddingHorizontal: 16 },
  total: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
