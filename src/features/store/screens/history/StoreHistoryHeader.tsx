import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { BiscuitColored } from '@/ui/icons/BiscuitColored';
import { Icon } from '@/ui/icons/Icon';
import { GraphicNumbers } from '@/ui/illustrations/GraphicNumbers';
import { MirvoColor } from '@/ui/tokens/colors';

import { HeaderDivider, type DividerStyle } from './HeaderDivider';
import { EXPIRING_DAYS } from './useStoreExpiringBalances';

type StoreHistoryHeaderProps = {
  /** Absent while it isn't known. */
  totalPoint?: number;
  totalExpiringBalance: number;
  rightComponent?: ReactNode;
  dividerStyle?: DividerStyle;
  onPressExpiringHistory?: () => void;
};

/** What the user owns, and how much of it goes soon. */
export function StoreHistoryHeader({
  totalPoint,
  totalExpiringBalance,
  rightComponent,
  dividerStyle,
  onPressExpiringHistory,
}: StoreHistoryHeaderProps) {
  const { t } = useTranslation();
  const expiringText = t('{{days}}일 내 소멸 예정.t', { days: EXPIRING_DAYS });
  return (
    <View>
      {totalPoint !== undefined && (
        <View style={styles.balance}>
          <BiscuitColored size={24} />
          <GraphicNumbers value={totalPoint} height={24} />
          <Typography variant="titleB">{t('보유.t')}</Typography>
          <View style={styles.right}>{rightComponent}</View>
        </View>
      )}
      {totalExpiringBalance > 0 && (
        <Touchable
          label={`${expiringText}, ${t('비스킷 {{value}}개.t', { value: totalExpiringBalance })}`}
          onPress={onPressExpiringHistory}
          style={({ pressed }) => [styles.expiring, pressed && styles.pressed]}
        >
          <Typography variant="body2Sb" color="black-op-40" style={styles.expiringText}>
            {expiringText}
          </Typography>
          <BiscuitColored size={16} color={MirvoColor.BlackOp20} />
          <Typography variant="body2Sb" color="black-op-40">
            {totalExpiringBalance}
          </Typography>
          <Icon name="RightThinOutlined" size={16} color={MirvoColor.BlackOp40} />
        </Touchable>
      )}
      <HeaderDivider style={dividerStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 52,
    paddingHorizontal: 16,
  },
  right: { flex: 1, alignItems: 'flex-end' },
  expiring: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 44,
    paddingHorizontal: 16,
  },
  expiringText: { flexShrink: 1, marginRight: 4 },
  pressed: { opacity: 0.6 },
});
