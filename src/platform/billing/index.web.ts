import { buildConfig } from '@/platform/build-config';

import { askToBuy } from './browser-store/askToBuy';
import { holdPurchase, readPurchases, replacePurchases } from './browser-store/heldPurchases';
import { sellPacks, sellPlans } from './browser-store/shelf';
import { createHeldEvents } from './createHeldEvents';
import { storeErrorCodes } from './storeErrorCodes';
import type { Billing, PurchaseAnswer, StorePurchase, StorePurchaseRequest } from './types';

export { storeErrorCodes };

const purchases = createHeldEvents<StorePurchase>();

/** How long the user takes who pays later. */
const PAID_LATER_MS = 60_000;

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

/** Sells like the Android store: what it holds already is the answer, also when somebody else has bought it. */
async function sell(
  { type, request }: StorePurchaseRequest,
  buyer: string,
): Promise<PurchaseAnswer> {
  const productId = request.apple.sku;
  const isPlan = type === 'subs';
  const refuse = (code: string, message: string) => ({ error: { code, message, productId } });
  const [product] = isPlan ? sellPlans([productId]) : sellPacks([productId]);
  if (!product) return refuse('sku-not-found', 'The store has no such product');
  const held = readPurchases().find(
    (purchase) => purchase.productId === productId && !(isPlan && purchase.buyer === buyer),
  );
  if (held) return { purchase: held };

  const answer = await askToBuy(product);
  if (answer === 'cancel') {
    return refuse(storeErrorCodes.userCancelled, 'The user has cancelled the purchase');
  }
  // A user has one plan: the new one takes the place of the last.
  if (isPlan) {
    replacePurchases((other) =>
      other.buyer === buyer && sellPlans([other.productId]).length > 0 ? undefined : other,
    );
  }
  const purchase = createPurchase(productId, buyer);
  if (answer === 'buy') {
    holdPurchase(purchase);
    return { purchase };
  }
  holdPurchase({ ...purchase, paidAt: Date.now() + PAID_LATER_MS });
  setTimeout(() => purchases.emit(purchase), PAID_LATER_MS);
  return { purchase: { ...purchase, transactionId: undefined, isPending: true } };
}

/** A store that takes no money. It keeps what was bought until the app finishes it. */
export const billing: Billing = {
  nameBuyer: async (account) => account,
  fetchProducts: async (ids) => sellPacks(ids),
  fetchSubscriptions: async (ids) => sellPlans(ids),
  requestPurchase: sell,
  onPurchase: purchases.listen,
  finishTransaction: async ({ purchaseToken }, { isConsumable }) =>
    replacePurchases((held) => {
      if (held.purchaseToken !== purchaseToken) return held;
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
