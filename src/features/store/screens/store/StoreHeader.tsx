import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { Typography } from '@/ui/components/Typography';
import { BiscuitColored } from '@/ui/icons/BiscuitColored';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { EXPIRING_DAYS } from '../history/useStoreExpiringBalances';
import { StoreBanner } from './StoreBanner';
import { StoreItemWrapper } from './StoreItemWrapper';
import { StoreWebPaymentBubble } from './StoreWebPaymentBubble';

export type StoreHeaderProps = {
  imageUrl?: string;
  isPromotionActive?: boolean;
  /** Absent while it isn't known. */
  totalPoint?: number;
  totalExpiringBalance?: number;
  balanceNote?: ReactNode;
  onPressStoreHistory?: () => void;
};

function ExpiringBiscuits({ amount }: { amount: number }) {
  const { t } = useTranslation();
  return (
    <View style={styles.expiring}>
      <Typography variant="caption1M" color="black-op-40">
        {t('{{days}}일 내 소멸.t', { days: EXPIRING_DAYS })}
      </Typography>
      <BiscuitColored size={16} color={MirvoColor.BlackOp20} />
      <Typography variant="caption1M" color="black-op-40">
        {amount}
      </Typography>
    </View>
  );
}

/** What the user owns, above what there is to buy. */
export function StoreHeader({
  imageUrl,
  isPromotionActive = false,
  totalPoint,
  totalExpiringBalance = 0,
  balanceNote,
  onPressStoreHistory,
}: StoreHeaderProps) {
  const { t } = useTranslation();
  const { isKorea } = useCountry();
  return (
    <View>
      <StoreBanner imageUrl={imageUrl} isPromotionActive={isPromotionActive} />
      <View style={styles.titleRow}>
        <Typography variant="titleB" role="heading">
          {t('내 비스킷.t')}
        </Typography>
        {isKorea && isPromotionActive && <StoreWebPaymentBubble />}
      </View>
      <StoreItemWrapper
        label={
          totalPoint === undefined
            ? t('내 비스킷.t')
            : `${t('내 비스킷.t')}, ${t('비스킷 {{value}}개.t', { value: totalPoint })}`
        }
        amount={totalPoint}
        leftBottomComponent={
          totalExpiringBalance > 0 && <ExpiringBiscuits amount={totalExpiringBalance} />
        }
        rightComponent={<Icon name="RightThinOutlined" color={MirvoColor.BlackOp40} />}
        containerStyle={styles.balance}
        onPress={onPressStoreHistory}
      />
      {balanceNote}
      <View style={styles.purchase}>
        <Typography variant="titleB" role="heading">
          {t('비스킷 구매.t')}
        </Typography>
        <Typography variant="caption1M" color="black-op-40">
          {t('상대가 48시간 동안 답장 안 할 경우 비스킷을 돌려드립니다..t')}
        </Typography>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 24,
    marginBottom: 12,
    marginHorizontal: 16,
  },
  balance: { marginHorizontal: 16, borderWidth: 0, backgroundColor: MirvoColor.Gray200 },
  expiring: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  purchase: { gap: 4, marginTop: 32, marginBottom: 20, marginHorizontal: 16 },
});
