import type { PurchaseAndroid } from 'expo-iap';

import { createNativeHalf, installNativeHalf } from './nativeHalf';
import type { Customer, TestStore } from './createPhone';

type Request = {
  skus: string[];
  obfuscatedAccountId?: string;
  purchaseToken?: string;
  subscriptionProductReplacementParams?: { replacementMode: string };
};

/** Android's store, and the Kotlin of the package. */
export function createPlayStore(customer: Customer): TestStore {
  const held = new Map<string, PurchaseAndroid>();
  let isConnected = false;
  let report = (_: PurchaseAndroid) => undefined as void;

  const createPurchase = (productId: string, buyer?: string): PurchaseAndroid => {
    const purchaseToken = `token-${held.size}-${store.payments}`;
    return {
      id: purchaseToken,
      productId,
      purchaseToken,
      transactionDate: Date.now(),
      purchaseState: 'pending',
      obfuscatedAccountIdAndroid: buyer,
      isAcknowledgedAndroid: false,
      isAutoRenewing: false,
      quantity: 1,
      store: 'google',
    };
  };

  const pay = (purchase: PurchaseAndroid) => {
    store.payments += 1;
    // An order gets its number with the payment.
    const transactionId = `GPA.${store.payments}`;
    Object.assign(purchase, { id: transactionId, transactionId, purchaseState: 'purchased' });
  };

  const startRun = () => {
    const { emit, createError, refuse, addListener } = createNativeHalf();
    isConnected = false;
    const reported = new Set<string>();
    report = (purchase) => {
      const state = `${purchase.purchaseToken} ${purchase.purchaseState}`;
      if (!isConnected || reported.has(state)) return;
      reported.add(state);
      emit('purchase-updated', purchase);
    };
    const needConnection = (code: string) => {
      if (!isConnected) throw createError(code);
    };

    installNativeHalf({
      addListener,
      async initConnection() {
        isConnected = true;
        return true;
      },
      async fetchProducts(type: string, skus: string[]) {
        needConnection('not-prepared');
        return skus.map((id) => {
          const isKnown = !id.startsWith('unknown');
          return {
            id,
            type,
            platform: 'android',
            title: isKnown ? id : '',
            displayPrice: isKnown ? '₩1' : '',
            productStatusAndroid: isKnown ? 'ok' : 'not-found',
          };
        });
      },
      async getAvailableItems() {
        needConnection('service-unavailable');
        return [...held.values()].map((purchase) => ({ ...purchase }));
      },
      async requestPurchase(request: Request) {
        if (!isConnected) return refuse('not-prepared');
        const [productId = ''] = request.skus;
        const owned = [...held.values()].find((purchase) => purchase.productId === productId);
        if (owned && !request.purchaseToken) {
          report(owned);
          return [{ ...owned }];
        }
        const running = held.get(request.purchaseToken ?? '');
        if (running && running.obfuscatedAccountIdAndroid !== request.obfuscatedAccountId) {
          return refuse('developer-error');
        }
        if (customer.does === 'cancel') return refuse('user-cancelled');
        if (request.subscriptionProductReplacementParams?.replacementMode === 'deferred') return [];
        const purchase = createPurchase(productId, request.obfuscatedAccountId);
        if (customer.does === 'pay') pay(purchase);
        held.delete(request.purchaseToken ?? '');
        held.set(purchase.purchaseToken ?? '', purchase);
        report(purchase);
        return [{ ...purchase }];
      },
      // Whether the store has done it gets lost on the way.
      async consumePurchaseAndroid(token: string) {
        needConnection('service-unavailable');
        if (!store.isStuck) held.delete(token);
        return { responseCode: 0 };
      },
      async acknowledgePurchaseAndroid(token: string) {
        needConnection('service-unavailable');
        const purchase = held.get(token);
        if (purchase && !store.isStuck) purchase.isAcknowledgedAndroid = true;
        return { responseCode: 0 };
      },
    });
  };

  const store: TestStore = {
    startRun,
    payNow() {
      for (const purchase of held.values()) {
        if (purchase.purchaseState !== 'pending') continue;
        pay(purchase);
        report(purchase);
      }
    },
    disconnect() {
      isConnected = false;
    },
    isStuck: false,
    payments: 0,
  };
  return store;
}
