import { buildConfig } from '@/platform/build-config';

import { askToBuy } from './browser-store/askToBuy';
import { holdPurchase, readPurchases, replacePurchases } from './browser-store/heldPurchases';
import { sellPacks, sellPlans } from './browser-store/shelf';
import { createHeldEvents } from './createHeldEvents';
import { storeErrorCodes } from './storeErrorCodes';
import type { Billing, StoreError, StorePurchase, StorePurchaseRequest } from './types';

export { storeErrorCodes };

const purchases = createHeldEvents<StorePurchase>();
const errors = createHeldEvents<StoreError>();

function createOrderNumber() {
  const digits = Array.from(crypto.getRandomValues(new Uint8Array(17)), (byte) => byte % 10);
  return `GPA.${digits.join('').replace(/^(.{4})(.{4})(.{4})/, '$1-$2-$3-')}`;
}

function createPurchase(productId: string, buyer: string): StorePurchase {
  const transactionId = createOrderNumber();
  return {
    productId,
    transactionId,
    transactionDate: Date.now(),
    purchaseToken: `token-${transactionId}`,
    dataAndroid: JSON.stringify({ orderId: transactionId, productId }),
    signatureAndroid: '',
    buyer,
    isAcknowledged: false,
  };
}

/** Sells like the Android store: a pack that is not finished yet can't be bought again. */
async function sell({ type, request }: StorePurchaseRequest, buyer: string) {
  const productId = request.apple.sku;
  const [product] = type === 'subs' ? sellPlans([productId]) : sellPacks([productId]);
  const refuse = (code: string, message: string) => errors.emit({ code, message, productId });
  if (!product) return refuse('sku-not-found', 'The store has no such product');
  if (type === 'in-app' && readPurchases().some((held) => held.productId === productId)) {
    return refuse(
      storeErrorCodes.alreadyOwned,
      'The last purchase of this product is not finished',
    );
  }
  if (!(await askToBuy(product))) {
    return refuse(storeErrorCodes.userCancelled, 'The user has cancelled the purchase');
  }
  const purchase = createPurchase(productId, buyer);
  // A user has one plan: the new one takes the place of the last.
  if (type === 'subs') {
    replacePurchases((held) => (sellPlans([held.productId]).length > 0 ? undefined : held));
  }
  holdPurchase(purchase);
  purchases.emit(purchase);
}

/** A store that takes no money. It keeps what was bought until the app finishes it. */
export const billing: Billing = {
  nameBuyer: async (account) => account,
  fetchProducts: async (ids) => sellPacks(ids),
  fetchSubscriptions: async (ids) => sellPlans(ids),
  requestPurchase: async (request, buyer) => {
    await sell(request, buyer);
    return 'reported';
  },
  onPurchase: purchases.listen,
  onPurchaseError: errors.listen,
  finishTransaction: async ({ transactionId }, { isConsumable }) =>
    replacePurchases((held) => {
      if (held.transactionId !== transactionId) return held;
      return isConsumable ? undefined : { ...held, isAcknowledged: true };
    }),
  getAvailablePurchases: async () => readPurchases(),
  openSubscriptionPage: async ({ purchaseToken }) => {
    const { BASE_URL_JP, BASE_URL } = buildConfig.secrets;
    const page = new URL('/platform-store/subscription', BASE_URL_JP ?? BASE_URL);
    page.searchParams.set('token', purchaseToken);
    window.open(page, '_blank', 'noopener');
  },
};
