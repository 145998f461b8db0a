import { useState } from 'react';

import type { ConsumableProduct } from '../../core/types';
import { usePurchaseContext } from '../../core/usePurchaseContext';

/** A press selects a pack and buys it. */
export function useStorePurchase(firstSelected?: ConsumableProduct) {
  const { buyPack } = usePurchaseContext();
  const [selectedItem, setSelectedItem] = useState(firstSelected);

  const handlePressStoreItem = (item: ConsumableProduct) => {
    setSelectedItem(item);
    void buyPack(item, { source: 'store' });
  };

  return { selectedItem, handlePressStoreItem };
}
