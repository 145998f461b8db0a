import { buildSubscriptionRequest } from '../core/subscriptionRequest';
import type { PurchaseServices } from '../core/types';
import type { ConsumablePurchase, SubscriptionPurchase } from './types';
import { useStartPurchase } from './useStartPurchase';

type DirectPurchases = Pick<ConsumablePurchase, 'purchaseConsumableProduct'> &
  Pick<SubscriptionPurchase, 'purchaseSubscriptionProduct'>;

/** Buys the given pack or plan, without a sheet. */
export function useDirectPurchases(store: PurchaseServices): DirectPurchases {
  const start = useStartPurchase(store);
  const { consumable, subscription } = store;
  return {
    purchaseConsumableProduct: (request) => {
      const { id } = request.consumableProduct.iapItem;
      return start({
        type: 'consumable',
        request,
        register: (outcome) =>
          consumable.registerPendingPurchaseRequest({ ...request, ...outcome }),
        storeRequest: {
          type: 'in-app',
          request: {
            apple: { sku: id, andDangerouslyFinishTransactionAutomatically: false },
            google: { skus: [id] },
          },
        },
        successText: '결제가 완료되었어요.t',
      });
    },
    purchaseSubscriptionProduct: (request) =>
      start({
        type: 'subscription',
        request,
        register: (outcome) =>
          subscription.registerPendingPurchaseRequest({ ...request, ...outcome }),
        storeRequest: buildSubscriptionRequest({
          targetSubscription: request.subscriptionProduct.iapItem,
          currentProductId: subscription.subscribedProduct?.iapItem.id,
          currentTransactionToken: subscription.subscriptionInfo?.transactionToken,
        }),
        successText: '구독 결제가 완료되었어요.t',
      }),
  };
}
