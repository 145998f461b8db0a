import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { formatDate } from '@/core/dates/formatDate';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { MirvoColor } from '@/ui/tokens/colors';

import { BenefitListBox } from './BenefitListBox';
import { BestBadge } from './BestBadge';
import { PriceBox } from './prices';
import type { SubscriptionCardProps } from './SubscriptionCardProps';

/** A plan to be chosen among others. */
export function SubscriptionCompactCard({
  productId,
  title,
  benefit,
  isBest,
  localizedPrice,
  price,
  renewsAt,
  isSelected = false,
  onChange,
}: SubscriptionCardProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      label={`${title}, ${localizedPrice}`}
      role="radio"
      aria-checked={isSelected}
      onPress={() => onChange?.(productId)}
      style={[styles.card, isSelected ? styles.selected : styles.unselected]}
    >
      {isBest && <BestBadge containerStyle={styles.best} />}
      <View style={styles.top}>
        <Typography variant="bigBody1B" style={styles.title}>
          {title}
        </Typography>
        <PriceBox isBest={isBest} localizedPrice={localizedPrice} price={price} />
      </View>
      <BenefitListBox benefit={benefit} state="default" isCompact />
      {renewsAt !== undefined && (
        <Typography variant="caption2R" color="black-op-40" style={styles.start}>
          {t('{{value}}부터 적용.t', { value: formatDate(renewsAt) })}
        </Typography>
      )}
    </Touchable>
  );
}

/** The content stays in place while the border changes its width. */
const frame = (borderWidth: number, borderColor: string, backgroundColor: string) => ({
  borderWidth,
  borderColor,
  backgroundColor,
  padding: 20 - borderWidth,
});

const styles = StyleSheet.create({
  card: { borderRadius: 12 },
  selected: frame(2, MirvoColor.MirvoPurple, MirvoColor.MirvoPurpleOp10),
  unselected: frame(1.5, MirvoColor.Gray300, MirvoColor.White),
  best: { position: 'absolute', top: -12, left: 18 },
  top: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1 },
  start: { marginTop: 12 },
});
