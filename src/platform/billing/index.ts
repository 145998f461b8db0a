import { applicationId } from 'expo-application';
import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import type { Purchase } from 'expo-iap';
import { Platform } from 'react-native';

import { createHeldEvents } from './createHeldEvents';
import type { Billing, StoreError, StorePurchase, StorePurchaseRequest } from './types';

type Store = typeof import('expo-iap');

const purchases = createHeldEvents<StorePurchase>();
const errors = createHeldEvents<StoreError>();
let isListening = false;
let connection: Promise<Store> | undefined;

async function openStore(): Promise<Store> {
  const store = await import('expo-iap');
  if (!isListening) {
    store.purchaseUpdatedListener((purchase) => purchases.emit(fromStoreRecord(purchase)));
    store.purchaseErrorListener(errors.emit);
    isListening = true;
  }
  if (!(await store.initConnection())) throw new Error('The store refuses the connection');
  return store;
}

/** Connects once; after a failure the next call tries again. */
const connect = () =>
  (connection ??= openStore().catch((error: unknown) => {
    connection = undefined;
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
});

/** A purchase that came from the store's package, as that one knows it. */
const toStoreRecord = ({ isAcknowledged: _, buyer: _buyer, ...purchase }: StorePurchase) =>
  purchase as Purchase;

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
    return (await fetchProducts({ skus: [...ids], type: 'in-app' })) ?? [];
  },

  async fetchSubscriptions(ids) {
    const { fetchProducts } = await connect();
    return (await fetchProducts({ skus: [...ids], type: 'subs' })) ?? [];
  },

  async requestPurchase(wanted, buyer) {
    const store = await connect();
    const { apple, google } = wanted.request;
    const answer = await store.requestPurchase({
      ...wanted,
      request: {
        apple: { ...apple, appAccountToken: buyer },
        google: {
          ...google,
          obfuscatedAccountId: await chooseAndroidBuyer(store, wanted, buyer),
        },
      },
    });
    const purchases = [answer].flat().filter(Boolean);
    return isDeferred(wanted) && purchases.length === 0 ? 'unreported' : 'reported';
  },

  onPurchase: purchases.listen,
  onPurchaseError: errors.listen,

  async finishTransaction(purchase, { isConsumable }) {
    const { finishTransaction } = await connect();
    await finishTransaction({ purchase: toStoreRecord(purchase), isConsumable });
  },

  async getAvailablePurchases() {
    const store = await connect();
    const available = await store.getAvailablePurchases();
    if (Platform.OS !== 'ios') {
      return available.map((purchase) => ({
        ...fromStoreRecord(purchase),
        isAcknowledged: 'isAcknowledgedAndroid' in purchase && !!purchase.isAcknowledgedAndroid,
      }));
    }
    // The App Store lists what the user is entitled to; point packs that are not finished stand apart.
    const unfinished = await store.getPendingTransactionsIOS();
    const isUnfinished = ({ id }: Purchase) => unfinished.some((other) => other.id === id);
    return [
      ...unfinished.map((purchase) => ({ ...fromStoreRecord(purchase), isAcknowledged: false })),
      ...available
        .filter((purchase) => !isUnfinished(purchase))
        .map((purchase) => ({ ...fromStoreRecord(purchase), isAcknowledged: true })),
    ];
  },

  async openSubscriptionPage({ productId }) {
    const { deepLinkToSubscriptions } = await connect();
    await deepLinkToSubscriptions({
      skuAndroid: productId,
      packageNameAndroid: applicationId,
    });
  },
};
