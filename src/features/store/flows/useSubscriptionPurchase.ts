import { usePurchaseContext } from '../core/usePurchaseContext';
import type { SubscriptionPurchase } from './types';

const notBuilt = async () => Promise.reject(new Error('The purchase flow is not built yet'));

export function useSubscriptionPurchase(): SubscriptionPurchase {
  const { isProcessing } = usePurchaseContext();
  return {
    isProcessing,
    purchaseSubscriptionProduct: notBuilt,
    purchaseSubscriptionWithBottomSheet: notBuilt,
    changeSubscription: () => undefined,
    openManageSubscriptions: notBuilt,
  };
}
