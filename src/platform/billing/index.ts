import { applicationId } from 'expo-application';
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import type { Purchase } from 'expo-iap';
import { Platform } from 'react-native';

import { createHeldEvents } from './createHeldEvents';
import type { Billing, StoreError, StorePurchase, StorePurchaseRequest } from './types';

type Store = typeof import('expo-iap');

const purchases = createHeldEvents<StorePurchase>();
let isListening = false;
let appStore: Promise<Store> | undefined;

async function openStore(): Promise<Store> {
  const store = await import('expo-iap');
  if (!isListening) {
    store.purchaseUpdatedListener((purchase) => purchases.emit(fromStoreRecord(purchase)));
    isListening = true;
  }
  if (!(await store.initConnection())) throw new Error('The store refuses the connection');
  return store;
}

/**
 * Android's store drops its connection now and then, and only this opens it again; it costs nothing while
 * the connection stands. The App Store would begin anew each time.
 */
const connect = () =>
  Platform.OS === 'android'
    ? openStore()
    : (appStore ??= openStore().catch((error: unknown) => {
        appStore = undefined;
        throw error;
      }));

function readBuyer(purchase: Purchase): string | undefined {
  const buyer =
    'obfuscatedAccountIdAndroid' in purchase
      ? purchase.obfuscatedAccountIdAndroid
      : 'appAccountToken' in purchase && purchase.appAccountToken;
  // The App Store gives the token back in capitals.
  return buyer ? buyer.toLowerCase() : undefined;
}

const fromStoreRecord = (purchase: Purchase): StorePurchase => ({
  ...purchase,
  buyer: readBuyer(purchase),
  isPending: purchase.purchaseState === 'pending',
});

/** A purchase that came from the store's package, as that one knows it. */
const toStoreRecord = ({
  isAcknowledged: _,
  buyer: _buyer,
  isPending: _isPending,
  ...purchase
}: StorePurchase) => purchase as Purchase;

const isAcknowledged = (purchase: Purchase) =>
  'isAcknowledgedAndroid' in purchase && !!purchase.isAcknowledgedAndroid;

/** Android's store also lists products that it doesn't sell. */
const isOnSale = (product: object) =>
  !('productStatusAndroid' in product) || product.productStatusAndroid === 'ok';

/** The errors of the store itself have a code; all others are faults. */
function readStoreError(error: unknown): StoreError {
  if (!(error instanceof Error) || !('code' in error)) throw error;
  const { code, message, productId } = error as Error & StoreError;
  return { code, message, productId };
}

const isDeferred = ({ type, request }: StorePurchaseRequest) =>
  Platform.OS === 'android' &&
  type === 'subs' &&
  request.google.subscriptionProductReplacementParams?.replacementMode === 'deferred';

/** Android refuses to change a plan when the request names another buyer than the running purchase does. */
async function chooseAndroidBuyer(
  store: Store,
  { type, request }: StorePurchaseRequest,
  buyer: string,
) {
  const running = type === 'subs' && Platform.OS === 'android' && request.google.purchaseToken;
  if (!running) return buyer;
  const held = await store.getAvailablePurchases();
  const plan = held.find(({ purchaseToken }) => purchaseToken === running);
  return plan ? readBuyer(plan) : buyer;
}

/** An Apple ID runs one plan of the app: with another one, a user would change what somebody else pays for. */
async function findOthersPlan(store: Store, { type }: StorePurchaseRequest, buyer: string) {
  if (Platform.OS !== 'ios' || type !== 'subs') return undefined;
  const running = await store.getAvailablePurchases();
  return running.find((plan) => (readBuyer(plan) ?? buyer) !== buyer);
}

export const billing: Billing = {
  /** The App Store wants a UUID, and Android's a text that tells nothing of the user. */
  async nameBuyer(account) {
    const digest = await digestStringAsync(CryptoDigestAlgorithm.SHA256, account);
    // Version 8 is for ids that are made in a way of one's own.
    return digest
      .toLowerCase()
      .replace(/^(.{8})(.{4}).(.{3}).(.{3})(.{12}).*$/, '$1-$2-8$3-8$4-$5');
  },

  async fetchProducts(ids) {
    const { fetchProducts } = await connect();
    return ((await fetchProducts({ skus: [...ids], type: 'in-app' })) ?? []).filter(isOnSale);
  },

  async fetchSubscriptions(ids) {
    const { fetchProducts } = await connect();
    return ((await fetchProducts({ skus: [...ids], type: 'subs' })) ?? []).filter(isOnSale);
  },

  // The answer is the only sure word: of one purchase the package tells its listeners once.
  async requestPurchase(wanted, buyer) {
    const store = await connect();
    const othersPlan = await findOthersPlan(store, wanted, buyer);
    if (othersPlan) return { purchase: fromStoreRecord(othersPlan) };
    const { apple, google } = wanted.request;
    const request = {
      apple: { ...apple, appAccountToken: buyer },
      google: { ...google, obfuscatedAccountId: await chooseAndroidBuyer(store, wanted, buyer) },
    };
    try {
      const sold = [await store.requestPurchase({ ...wanted, request })]
        .flat()
        .filter((purchase) => !!purchase);
      const purchase = sold.find(({ productId }) => productId === apple.sku);
      if (purchase) return { purchase: fromStoreRecord(purchase) };
      // A lower plan starts later, and until then the App Store answers with the running one.
      if (sold.length > 0 || isDeferred(wanted)) return { isScheduled: true };
    } catch (failure) {
      const error = readStoreError(failure);
      if (error.code !== 'deferred-payment') return { error };
      return { purchase: { productId: apple.sku, buyer, isPending: true } };
    }
    throw new Error('The store has sold nothing');
  },

  onPurchase: purchases.listen,

  async finishTransaction(purchase, { isConsumable }) {
    const store = await connect();
    await store.finishTransaction({ purchase: toStoreRecord(purchase), isConsumable });
    if (Platform.OS !== 'android') return;
    // The package says that it has worked whatever Android's store has answered.
    const held = await store.getAvailablePurchases();
    const same = held.find(({ purchaseToken }) => purchaseToken === purchase.purchaseToken);
    if (same && (isConsumable || !isAcknowledged(same))) {
      throw new Error('The store has not finished the purchase');
    }
  },

  async getAvailablePurchases() {
    const store = await connect();
    const available = await store.getAvailablePurchases();
    if (Platform.OS !== 'ios') {
      return available.map((purchase) => ({
        ...fromStoreRecord(purchase),
        isAcknowledged: isAcknowledged(purchase),
      }));
    }
    // The App Store lists what the user is entitled to. Point packs are only among what is not finished, where
    // plans lack the signed token that the server knows them by.
    const unfinished = await store.getPendingTransactionsIOS();
    const isIn = (list: readonly Purchase[], { id }: Purchase) =>
      list.some((other) => other.id === id);
    return [...unfinished.filter((purchase) => !isIn(available, purchase)), ...available].map(
      (purchase) => ({
        ...fromStoreRecord(purchase),
        isAcknowledged: !isIn(unfinished, purchase),
      }),
    );
  },

  async openSubscriptionPage({ productId }) {
    const { deepLinkToSubscriptions } = await connect();
    await deepLinkToSubscriptions({
      skuAndroid: productId,
      packageNameAndroid: applicationId,
    });
  },
};
