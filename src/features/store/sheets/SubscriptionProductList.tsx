import { StyleSheet, View } from 'react-native';

import type { SubscriptionProduct } from '../core/types';
import { SubscriptionCompactCard } from './cards/SubscriptionCompactCard';
import { SubscriptionFullCard } from './cards/SubscriptionFullCard';
import { usePreselectedChoice } from './usePreselectedChoice';

type SubscriptionProductListProps = {
  /** Full cards only present the preselected plan, compact ones can be chosen. */
  cardType?: 'compact' | 'full';
  products: SubscriptionProduct[];
  /** Store id of the plan that is preselected; the best plan unless given. */
  selectedProductId?: string;
  /** When a change of plan takes effect. */
  renewsAt?: string;
  onChangeItem: (product: SubscriptionProduct) => void;
};

/** The plans of the subscription sheet, one of them chosen. */
export function SubscriptionProductList({
  cardType = 'compact',
  products,
  selectedProductId,
  renewsAt,
  onChangeItem,
}: SubscriptionProductListProps) {
  const findProduct = (productId: string) =>
    products.find(({ customItem }) => customItem.productId === productId);
  const { chosen, choose } = usePreselectedChoice({
    products,
    findPreselected: () =>
      selectedProductId === undefined
        ? products.find(({ customItem }) => customItem.isBest)
        : findProduct(selectedProductId),
    onChoose: onChangeItem,
  });
  const handleChange = (productId: string) => {
    const product = findProduct(productId);
    if (product) choose(product);
  };
  return (
    <View role={cardType === 'full' ? undefined : 'radiogroup'} style={styles.list}>
      {products.map(({ customItem }) =>
        cardType === 'full' ? (
          <SubscriptionFullCard key={customItem.productId} {...customItem} hideBottomArea />
        ) : (
          <SubscriptionCompactCard
            key={customItem.productId}
            {...customItem}
            renewsAt={renewsAt}
            isSelected={customItem.productId === chosen?.customItem.productId}
            onChange={handleChange}
          />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingTop: 10, paddingBottom: 20, paddingHorizontal: 16 },
});
