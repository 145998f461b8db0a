import { StyleSheet, View } from 'react-native';

import type { ConsumableProduct } from '../core/types';
import { StoreProductItem, TILE_HEIGHT } from './StoreProductItem';
import { usePreselectedChoice } from './usePreselectedChoice';

type StoreProductListProps = {
  products: ConsumableProduct[];
  itemExtraAmountColor?: string;
  onChangeItem: (product: ConsumableProduct) => void;
};

/** The packs of the purchase sheet, one of them chosen. */
export function StoreProductList({
  products,
  itemExtraAmountColor,
  onChangeItem,
}: StoreProductListProps) {
  const { chosen, choose } = usePreselectedChoice({
    products,
    findPreselected: () => products.find(({ customItem }) => customItem.isHot),
    onChoose: onChangeItem,
  });
  return (
    <View role="radiogroup" style={styles.row}>
      {products.map((product) => (
        <StoreProductItem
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
