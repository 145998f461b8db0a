import type { StorePurchases } from '@/core/store/storePurchases';

import type { PurchaseContext } from '../core/types';
import { useDirectPurchases } from './useDirectPurchases';

type OnSale = { iapItem: { id: string } };

/** Pages send back the product that a sheet gave them. The catalogue's own record is the one that counts. */
function findOnSale<Product extends OnSale>(products: readonly Product[], named: unknown): Product {
  const id = (named as Partial<OnSale> | null | undefined)?.iapItem?.id;
  const product = products.find(({ iapItem }) => iapItem.id === id);
  if (!product) throw new Error('product_not_found');
  return product;
}

/** Lets web pages buy. Each purchase ends in one of the two callbacks, as the page waits for an answer. */
export function usePagePurchases(context: PurchaseContext): StorePurchases {
  const { purchaseConsumableProduct, purchaseSubscriptionProduct } = useDirectPurchases(context);

  const answer = async (
    onError: (error: unknown) => void,
    purchase: (onUnanswered: () => void) => Promise<void>,
  ) => {
    try {
      await purchase(() => onError(new Error('purchase_unanswered')));
    } catch (error) {
      onError(error);
    }
  };

  return {
    purchaseConsumableProduct: ({ consumableProduct, ...request }) =>
      answer(request.onError, (onUnanswered) =>
        purchaseConsumableProduct({
          ...request,
          consumableProduct: findOnSale(context.consumable.products, consumableProduct),
          onUnanswered,
        }),
      ),
    purchaseSubscriptionProduct: ({ subscriptionProduct, ...request }) =>
      answer(request.onError, (onUnanswered) =>
        purchaseSubscriptionProduct({
          ...request,
          subscriptionProduct: findOnSale(context.subscription.products, subscriptionProduct),
          onUnanswered,
        }),
      ),
  };
}
