import type { SaleEnd } from '@/features/store/core/sales';
import { usePurchaseContext } from '@/features/store/core/PurchaseProvider';

import type { BridgeHandlers } from '../types';

type OnSale = { iapItem: { id: string } };

/** Pages send back the product that a sheet gave them. The catalogue's own record is the one that counts. */
function findOnSale<Product extends OnSale>(products: readonly Product[], named: unknown): Product {
  const id = (named as Partial<OnSale> | null | undefined)?.iapItem?.id;
  const product = products.find(({ iapItem }) => iapItem.id === id);
  if (!product) throw new Error('product_not_found');
  return product;
}

/** Errors travel as empty records unless their fields are named. */
function describe(error: unknown) {
  if (!(error instanceof Error)) return error;
  const { name, message } = error;
  return { name, message, ...('code' in error && { code: error.code }) };
}

async function answer(buy: () => Promise<SaleEnd>) {
  try {
    const end = await buy();
    if (end.result === 'bought') return { purchase: end.purchase };
    return { error: describe('error' in end ? end.error : new Error('purchase_unanswered')) };
  } catch (error) {
    return { error: describe(error) };
  }
}

export function useStoreHandler() {
  const { buyPack, buyPlan, consumable, subscription } = usePurchaseContext();
  return {
    STORE_PURCHASE: ({ data: { product, context } }) =>
      answer(() =>
        buyPack(findOnSale(consumable.products, product), { source: 'dialog', context }),
      ),
    STORE_SUBSCRIPTION: ({ data: { product, context } }) =>
      answer(() =>
        buyPlan(findOnSale(subscription.products, product), {
          source: 'subscription_dialog',
          context,
        }),
      ),
  } satisfies Partial<BridgeHandlers>;
}
