import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslation } from 'react-i18next';

import { Typography } from '@/ui/components/Typography';
import { GraphicNumbers } from '@/ui/illustrations/GraphicNumbers';
import { GraphicPlus } from '@/ui/illustrations/GraphicPlus';
import { MirvoColor } from '@/ui/tokens/colors';

import type { ConsumableProduct } from '../../core/types';
import { RatePill } from '../../sheets/RatePill';
import { StoreItemWrapper } from './StoreItemWrapper';

type StoreProductItemProps = {
  item: ConsumableProduct;
  isSelected?: boolean;
  bonusColor?: string;
  showBonusBadge?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  onPressButton?: (item: ConsumableProduct) => void;
};

function badgeOf({ isBest, isHot }: ConsumableProduct['customItem']) {
  if (isBest) return 'BEST';
  return isHot ? 'HOT' : undefined;
}

/** A pack in the store. Its bonus shows while a promotion runs. */
export function StoreProductItem({
  item,
  isSelected = false,
  bonusColor = MirvoColor.MirvoCoral,
  showBonusBadge = false,
  containerStyle,
  onPressButton,
}: StoreProductItemProps) {
  const { t } = useTranslation();
  const { iapItem, serverItem, customItem } = item;
  const bonus = showBonusBadge ? (serverItem.extraAmount ?? 0) : 0;
  const biscuits = t('비스킷 {{value}}개.t', { value: serverItem.amount + bonus });
  return (
    <StoreItemWrapper
      label={`${biscuits}, ${iapItem.displayPrice ?? ''}`}
      amount={serverItem.amount}
      badgeLabel={badgeOf(customItem)}
      leftComponent={
        bonus > 0 && (
          <>
            <GraphicPlus color={bonusColor} />
            <GraphicNumbers value={bonus} height={20} color={bonusColor} />
            <RatePill rate={serverItem.discountRate} isOnSelected={isSelected} />
          </>
        )
      }
      rightComponent={
        <Typography variant="body2Sb" numberOfLines={1} style={styles.price}>
          {iapItem.displayPrice}
        </Typography>
      }
      containerStyle={[isSelected && styles.selected, containerStyle]}
      onPress={() => onPressButton?.(item)}
    />
  );
}

const styles = StyleSheet.create({
  price: { flexShrink: 0 },
  selected: {
    borderWidth: 2,
    // What the thicker border takes, so that the content stays in place.
    paddingHorizontal: 15,
    borderColor: MirvoColor.MirvoPurple,
    backgroundColor: MirvoColor.MirvoPurpleOp10,
  },
});
