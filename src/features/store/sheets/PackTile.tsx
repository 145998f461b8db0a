import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useTranslation } from 'react-i18next';

import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { BiscuitColored } from '@/ui/icons/BiscuitColored';
import { GraphicNumbers } from '@/ui/illustrations/GraphicNumbers';
import { GraphicPlus } from '@/ui/illustrations/GraphicPlus';
import { MirvoColor } from '@/ui/tokens/colors';

import type { ConsumableProduct } from '../core/types';
import { BestBadge } from './cards/BestBadge';
import { RatePill } from './RatePill';

export const TILE_HEIGHT = 127;
/** Three digits with a bonus of two fit into it. */
const ROOMY_WIDTH = 100;

type PackTileProps = {
  item: ConsumableProduct;
  isSelected?: boolean;
  bonusColor?: string;
  style?: StyleProp<ViewStyle>;
  onPress: (item: ConsumableProduct) => void;
};

/** One of the three packs that stand side by side in the purchase sheet. */
export function PackTile({
  item,
  isSelected = false,
  bonusColor = MirvoColor.MirvoPurple,
  style,
  onPress,
}: PackTileProps) {
  const { t } = useTranslation();
  const width = (useWindowDimensions().width - 48) / 3;
  const { iapItem, serverItem, customItem } = item;
  const bonus = serverItem.extraAmount ?? 0;
  return (
    <Touchable
      label={`${t('비스킷 {{value}}개.t', { value: customItem.point })}, ${iapItem.displayPrice ?? ''}`}
      role="radio"
      aria-checked={isSelected}
      onPress={() => onPress(item)}
      style={[styles.tile, isSelected ? styles.selected : styles.unselected, { width }, style]}
    >
      {customItem.isHot && (
        <View style={styles.ribbon}>
          <BestBadge />
        </View>
      )}
      <View style={[styles.amounts, { transform: [{ scale: Math.min(1, width / ROOMY_WIDTH) }] }]}>
        <BiscuitColored size={20} />
        <GraphicNumbers value={serverItem.amount} height={20} />
        {bonus > 0 && (
          <>
            <GraphicPlus size={10} color={bonusColor} />
            <GraphicNumbers value={bonus} height={16} color={bonusColor} />
          </>
        )}
      </View>
      <View style={styles.rate}>
        {bonus > 0 && <RatePill rate={serverItem.discountRate} isOnSelected={isSelected} />}
      </View>
      <Typography variant="body1B" numberOfLines={1} adjustsFontSizeToFit style={styles.price}>
        {iapItem.displayPrice}
      </Typography>
    </Touchable>
  );
}

const frame = (borderWidth: number, borderColor: string, backgroundColor: string) => ({
  borderWidth,
  borderColor,
  backgroundColor,
});

const styles = StyleSheet.create({
  tile: {
    height: TILE_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderRadius: 8,
  },
  selected: frame(2, MirvoColor.MirvoPurple, MirvoColor.MirvoPurpleOp10),
  unselected: frame(1, MirvoColor.Gray300, MirvoColor.White),
  ribbon: { position: 'absolute', top: -8, left: 0, right: 0, alignItems: 'center' },
  amounts: { flexDirection: 'row', alignItems: 'center', gap: 2, marginTop: 6 },
  // Kept free without a pill, so that the prices of a row stand on one line.
  rate: { height: 20 },
  price: { paddingHorizontal: 4 },
});
