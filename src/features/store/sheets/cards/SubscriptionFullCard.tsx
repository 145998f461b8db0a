import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { BenefitListBox } from './BenefitListBox';
import { FullCardBottom } from './FullCardBottom';
import { PlanBadge } from './PlanBadge';
import { PriceBox } from './prices';
import { StateBadge } from './StateBadge';
import type { SubscriptionCardProps } from './SubscriptionCardProps';

function Offer({
  productId,
  description,
  isBest,
  localizedPrice,
  price,
}: Pick<
  SubscriptionCardProps,
  'productId' | 'description' | 'isBest' | 'localizedPrice' | 'price'
>) {
  return (
    <View style={styles.top}>
      <View style={styles.pitch}>
        <PlanBadge productId={productId} />
        <Typography
          variant="body1B"
          letterSpacing={-0.25}
          color={isBest ? 'mirvo-purple' : 'black'}
        >
          {description}
        </Typography>
      </View>
      <PriceBox isBest={isBest} localizedPrice={localizedPrice} price={price} />
    </View>
  );
}

type HeldPlanProps = {
  title: string;
  state: 'active' | 'cancelled';
  onPressMore?: () => void;
};

function HeldPlan({ title, state, onPressMore }: HeldPlanProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.top}>
      <View style={styles.name}>
        <Typography variant="body1B" style={styles.title}>
          {title}
        </Typography>
        <StateBadge state={state} />
      </View>
      {state === 'active' && (
        <Touchable label={t('더보기.t')} hitSlop={10} onPress={onPressMore}>
          <Icon name="MoreIosOutlined" size={20} color={MirvoColor.BlackOp40} />
        </Touchable>
      )}
    </View>
  );
}

/** A plan with all there is to say about it, on offer or held by the user. */
export function SubscriptionFullCard(card: SubscriptionCardProps) {
  const { state = 'default', productId, title, benefit, hideBottomArea = false } = card;
  const isHighlighted = state === 'default' && productId === 'tolvane_chatplan_basic';
  return (
    <View style={[styles.card, isHighlighted && styles.highlighted]}>
      {state === 'default' ? (
        <Offer {...card} />
      ) : (
        <HeldPlan title={title} state={state} onPressMore={card.onPressMore} />
      )}
      <BenefitListBox benefit={benefit} state={state} />
      {hideBottomArea ? (
        <View style={styles.emptyBottom} />
      ) : (
        <View style={styles.bottom}>
          <FullCardBottom {...card} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    paddingTop: 20,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: MirvoColor.BlackOp05,
    backgroundColor: MirvoColor.White,
  },
  highlighted: {
    borderColor: MirvoColor.MirvoPurpleOp10,
    backgroundColor: MirvoColor.MirvoPurpleOp10,
  },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  pitch: { flexShrink: 1, minHeight: 44, justifyContent: 'space-between', gap: 4 },
  name: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 6 },
  title: { flexShrink: 1 },
  bottom: { paddingTop: 20, paddingBottom: 20 },
  emptyBottom: { height: 20 },
});
