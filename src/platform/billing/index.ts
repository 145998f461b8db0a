import { applicationId } from 'expo-application';
import type { Purchase } from 'expo-iap';
import { Platform } from 'react-native';

import { createHeldEvents } from './createHeldEvents';
import type { Billing, StoreError, StorePurchase, StorePurchaseRequest } from './types';

export { storeErrorCodes } from './storeErrorCodes';

const loadStore = () => import('expo-iap');

const purchases = createHeldEvents<StorePurchase>();
const errors = createHeldEvents<StoreError>();
let isListening = false;

/** A purchase that came from the store's package, as that one knows it. */
const toStoreRecord = ({ isAcknowledged: _, ...purchase }: StorePurchase) => purchase as Purchase;

const isDeferred = ({ type, request }: StorePurchaseRequest) =>
  Platform.OS === 'android' &&
  type === 'subs' &&
  request.google.subscriptionProductReplacementParams?.replacementMode === 'deferred';

export const billing: Billing = {
  async connect() {
    const store = await loadStore();
    // The app connects anew after a maintenance, which takes its screens away.
    if (!isListening) {
      store.purchaseUpdatedListener(purchases.emit);
      store.purchaseErrorListener(errors.emit);
      isListening = true;
    }
    if (!(await store.initConnection())) throw new Error('The store refuses the connection');
  },

  async fetchProducts(ids) {
    const { fetchProducts } = await loadStore();
    return (await fetchProducts({ skus: [...ids], type: 'in-app' })) ?? [];
  },

  async fetchSubscriptions(ids) {
    const { fetchProducts } = await loadStore();
    return (await fetchProducts({ skus: [...ids], type: 'subs' })) ?? [];
  },

  async requestPurchase(request) {
    const { requestPurchase } = await loadStore();
    const purchases = [await requestPurchase(request)].flat().filter(Boolean);
    return isDeferred(request) && purchases.length === 0 ? 'unreported' : 'reported';
  },

  onPurchase: purchases.listen,
  onPurchaseError: errors.listen,

  async finishTransaction(purchase, { isConsumable }) {
    const { finishTransaction } = await loadStore();
    await finishTransaction({ purchase: toStoreRecord(purchase), isConsumable });
  },

  async getAvailablePurchases() {
    const store = await loadStore();
    const available = await store.getAvailablePurchases();
    if (Platform.OS !== 'ios') {
      return available.map((purchase) => ({
        ...purchase,
        isAcknowledged: 'isAcknowledgedAndroid' in purchase && !!purchase.isAcknowledgedAndroid,
      }));
    }
    // The App Store lists what the user is entitled to; point packs that are not finished stand apart.
    const unfinished = await store.getPendingTransactionsIOS();
    const isUnfinished = ({ id }: Purchase) => unfinished.some((other) => other.id === id);
    return [
      ...unfinished.map((purchase) => ({ ...purchase, isAcknowledged: false })),
      ...available
        .filter((purchase) => !isUnfinished(purchase))
        .map((purchase) => ({ ...purchase, isAcknowledged: true })),
    ];
  },

  async openSubscriptionPage({ productId }) {
    const { deepLinkToSubscriptions } = await loadStore();
    await deepLinkToSubscriptions({
      skuAndroid: productId,
      packageNameAndroid: applicationId,
    });
  },
};
