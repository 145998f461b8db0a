import { StyleSheet, View } from 'react-native';

import type { ConsumableProduct } from '../core/types';
import { PackTile, TILE_HEIGHT } from './PackTile';
import { usePreselectedChoice } from './usePreselectedChoice';

type PackTilesProps = {
  products: ConsumableProduct[];
  itemExtraAmountColor?: string;
  onChangeItem: (product: ConsumableProduct) => void;
};

/** The packs of the purchase sheet, one of them chosen. */
export function PackTiles({ products, itemExtraAmountColor, onChangeItem }: PackTilesProps) {
  const { chosen, choose } = usePreselectedChoice({
    products,
    findPreselected: () => products.find(({ customItem }) => customItem.isHot),
    onChoose: onChangeItem,
  });
  return (
    <View role="radiogroup" style={styles.row}>
      {products.map((product) => (
        <PackTile
          key={product.iapItem.id}
          item={product}
          isSelected={product.iapItem.id === chosen?.iapItem.id}
          bonusColor={itemExtraAmountColor}
          onPress={choose}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    // The sheet keeps its height when the packs come late.
    minHeight: TILE_HEIGHT,
    marginTop: 24,
    marginHorizontal: 16,
  },
});
