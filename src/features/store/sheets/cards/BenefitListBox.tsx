import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import type { SubscriptionBenefit } from '../../core/types';
import type { SubscriptionState } from './SubscriptionCardProps';

type BenefitListBoxProps = {
  benefit: SubscriptionBenefit;
  state: SubscriptionState;
  isCompact?: boolean;
};

/** An offer shows what it lacks as well; a plan that runs shows only what it gives. */
export function BenefitListBox({ benefit, state, isCompact = false }: BenefitListBoxProps) {
  const shown = Object.values(benefit).filter(({ active }) => active || state === 'default');
  return (
    <View style={isCompact ? styles.compact : styles.full}>
      {shown.map(({ title, active }) => (
        <View key={title} style={styles.row}>
          <Icon
            name={active ? 'AgreementCheckbox' : 'CrossedSquare'}
            size={16}
            color={active ? MirvoColor.MirvoPurple : MirvoColor.BlackOp40}
          />
          <Typography
            variant="subButtonSb"
            color={active ? 'black-op-60' : 'black-op-40'}
            style={styles.title}
          >
            {title}
          </Typography>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  compact: { gap: 4, marginTop: 12 },
  full: { gap: 8, marginTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flexShrink: 1 },
});
