import type { PagePurchases, PurchaseServices } from '../core/types';
import { useDirectPurchases } from './useDirectPurchases';

type OnSale = { iapItem: { id: string } };

/** Pages send back the product that a sheet gave them. The catalogue's own record is the one that counts. */
function findOnSale<Product extends OnSale>(products: readonly Product[], named: unknown): Product {
  const id = (named as Partial<OnSale> | null | undefined)?.iapItem?.id;
  const product = products.find(({ iapItem }) => iapItem.id === id);
  if (!product) throw new Error('product_not_found');
  return product;
}

export function usePagePurchases(store: PurchaseServices): PagePurchases {
  const { purchaseConsumableProduct, purchaseSubscriptionProduct } = useDirectPurchases(store);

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
          consumableProduct: findOnSale(store.consumable.products, consumableProduct),
          onUnanswered,
        }),
      ),
    purchaseSubscriptionProduct: ({ subscriptionProduct, ...request }) =>
      answer(request.onError, (onUnanswered) =>
        purchaseSubscriptionProduct({
          ...request,
          subscriptionProduct: findOnSale(store.subscription.products, subscriptionProduct),
          onUnanswered,
        }),
      ),
  };
}
