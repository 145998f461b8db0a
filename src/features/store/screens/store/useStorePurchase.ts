import { useState } from 'react';

import type { ConsumableProduct } from '../../core/types';
import { useConsumablePurchase } from '../../flows/useConsumablePurchase';

/** A press selects a pack and buys it. */
export function useStorePurchase(firstSelected?: ConsumableProduct) {
  const { purchaseConsumableProduct } = useConsumablePurchase();
  const [selectedItem, setSelectedItem] = useState(firstSelected);

  const handlePressStoreItem = async (item: ConsumableProduct) => {
    setSelectedItem(item);
    try {
      await purchaseConsumableProduct({ consumableProduct: item, metadata: { source: 'store' } });
    } catch {
      // The purchase has told the user already.
    }
  };

  return { selectedItem, handlePressStoreItem };
}
