import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { formatDate } from '@/core/dates/formatDate';
import { MirvoButton } from '@/ui/components/MirvoButton';
import { MirvoColor } from '@/ui/tokens/colors';

import { BottomInfoItem } from './BottomInfoItem';
import type { SubscriptionCardProps } from './SubscriptionCardProps';

function RunningPlan({ state, startedAt, renewsAt, localizedPrice }: SubscriptionCardProps) {
  const { t } = useTranslation();
  const endTitle = state === 'cancelled' ? t('만료 예정일.t') : t('다음 결제일.t');
  return (
    <View style={styles.facts}>
      <BottomInfoItem title={t('시작일.t')} value={startedAt ? formatDate(startedAt) : ''} />
      <BottomInfoItem title={endTitle} value={renewsAt ? formatDate(renewsAt) : ''} />
      <BottomInfoItem
        title={t('결제 금액.t')}
        value={`${t('월.t')} ${localizedPrice} (${t('VAT 포함.t')})`}
      />
    </View>
  );
}

/** What the user can do with the plan, or what is settled about it. */
export function FullCardBottom(card: SubscriptionCardProps) {
  const { t } = useTranslation();
  const { state = 'default', isBest, isUpgradeRecommended = false, title, onPress } = card;

  if (state === 'active') return <RunningPlan {...card} />;
  if (state === 'cancelled')
    return (
      <View style={styles.renewal}>
        <RunningPlan {...card} />
        <MirvoButton onPress={onPress}>{t('갱신하기.t')}</MirvoButton>
      </View>
    );
  if (isUpgradeRecommended && isBest)
    return <MirvoButton onPress={onPress}>{t('업그레이드 하기.t')}</MirvoButton>;
  return (
    <MirvoButton
      type={isBest ? 'contained' : 'custom'}
      style={!isBest && styles.quietButton}
      onPress={onPress}
    >
      {`${title} ${t('구독.t')}`}
    </MirvoButton>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 6, padding: 12, borderRadius: 8, backgroundColor: MirvoColor.Gray200 },
  renewal: { gap: 10 },
  quietButton: { backgroundColor: MirvoColor.Gray200 },
});
