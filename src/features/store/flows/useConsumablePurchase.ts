import { usePurchaseContext } from '../core/usePurchaseContext';
import type { ConsumablePurchase } from './types';

const notBuilt = async () => Promise.reject(new Error('The purchase flow is not built yet'));

export function useConsumablePurchase(): ConsumablePurchase {
  const { isProcessing } = usePurchaseContext();
  return {
    isProcessing,
    purchaseConsumableProduct: notBuilt,
    purchaseConsumableWithBottomSheet: notBuilt,
  };
}
