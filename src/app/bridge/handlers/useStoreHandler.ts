import { usePurchaseContext } from '@/features/store/core/usePurchaseContext';

import type { BridgeHandlers } from '../types';

type PurchaseAnswer = { purchase: unknown } | { error: unknown };

/** Errors travel as empty records unless their fields are named. */
function describe(error: unknown) {
  if (!(error instanceof Error)) return error;
  const { name, message } = error;
  return { name, message, ...('code' in error && { code: error.code }) };
}

/** Answers with the end that the store reports. A start that fails is reported by it as well. */
const waitForEnd = (
  start: (outcome: {
    onSuccess: (purchase: unknown) => void;
    onError: (error: unknown) => void;
  }) => Promise<void>,
) =>
  new Promise<PurchaseAnswer>((answer) => {
    start({
      onSuccess: (purchase) => answer({ purchase }),
      onError: (error) => answer({ error: describe(error) }),
    }).catch(() => undefined);
  });

export function useStoreHandler() {
  const { purchaseConsumableProduct, purchaseSubscriptionProduct } =
    usePurchaseContext().pagePurchases;
  return {
    STORE_PURCHASE: ({ data: { product, context } }) =>
      waitForEnd((outcome) =>
        purchaseConsumableProduct({
          consumableProduct: product,
          metadata: { source: 'dialog', context },
          ...outcome,
        }),
      ),
    STORE_SUBSCRIPTION: ({ data: { product, context } }) =>
      waitForEnd((outcome) =>
        purchaseSubscriptionProduct({
          subscriptionProduct: product,
          metadata: { source: 'subscription_dialog', context },
          ...outcome,
        }),
      ),
  } satisfies Partial<BridgeHandlers>;
}
