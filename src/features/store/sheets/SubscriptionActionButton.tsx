import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { MirvoButton } from '@/ui/components/MirvoButton';
import { Tooltip } from '@/ui/components/Tooltip';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { PlanBadge } from './cards/PlanBadge';

type SubscriptionActionButtonProps = {
  /** The paid action for which the user lacks points. */
  subscriptionType: 'send_like' | 'unlock_profile';
  onPress?: () => void;
};

const FREE_LIKES = 20;

/** Offers the basic plan to somebody who is about to buy points. */
export function SubscriptionActionButton({
  subscriptionType,
  onPress,
}: SubscriptionActionButtonProps) {
  const { t } = useTranslation();
  const message =
    subscriptionType === 'send_like'
      ? t('친구 신청 {{value}}개 무료.t', { value: FREE_LIKES })
      : t('프로필 무제한 보기.t');
  return (
    <View style={styles.offer}>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Typography color="black-op-40">{t('또는.t')}</Typography>
        <View style={styles.line} />
      </View>
      <View style={styles.card}>
        <View style={styles.plan}>
          <PlanBadge productId="tolvane_chatplan_basic" />
          <Typography variant="body1B" color="mirvo-purple">
            {t('가장 추천하는 가성비 상품.t')}
          </Typography>
        </View>
        <MirvoButton
          size="small"
          type="custom"
          style={styles.button}
          textStyle={styles.label}
          onPress={onPress}
        >
          {t('확인하기.t')}
        </MirvoButton>
        <Tooltip
          visible
          message={message}
          direction="down"
          arrowOffset="25%"
          style={styles.tooltip}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  offer: { marginTop: 24, marginHorizontal: 16 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: MirvoColor.Gray300 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 68,
    padding: 16,
    borderRadius: 8,
    backgroundColor: MirvoColor.Gray200,
  },
  plan: { flexShrink: 1, gap: 4 },
  button: { borderWidth: 1, borderColor: MirvoColor.Gray300, backgroundColor: MirvoColor.White },
  label: { color: MirvoColor.Black, fontSize: 14, fontWeight: 600 },
  tooltip: { top: -56, left: -10 },
});
