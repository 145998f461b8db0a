import type { PurchaseIOS } from 'expo-iap';

import { createNativeHalf, installNativeHalf } from './nativeHalf';
import type { Customer, TestStore } from './createPhone';

type Request = { type: string; request: { apple: { sku: string; appAccountToken?: string } } };
type Transaction = PurchaseIOS & { isFinished: boolean; isPlan: boolean };

const lowerPlan = 'tolvane_chatplan';

/** The App Store, and the Swift of the package. */
export function createAppStore(customer: Customer): TestStore {
  let transactions: Transaction[] = [];
  let asked: Request[] = [];
  let report = (_: Transaction) => undefined as void;

  const sell = ({ type, request: { apple } }: Request) => {
    store.payments += 1;
    const id = String(store.payments);
    const transaction: Transaction = {
      id,
      transactionId: id,
      productId: apple.sku,
      purchaseToken: `signed-${id}`,
      transactionDate: Date.now(),
      purchaseState: 'purchased',
      appAccountToken: apple.appAccountToken?.toUpperCase(),
      isAutoRenewing: type === 'subs',
      quantity: 1,
      store: 'apple',
      isFinished: false,
      isPlan: type === 'subs',
    };
    transactions.push(transaction);
    return transaction;
  };

  const startRun = () => {
    const { emit, refuse, addListener } = createNativeHalf();
    report = (transaction) => emit('purchase-updated', transaction);
    const listUnfinished = () => transactions.filter(({ isFinished }) => !isFinished);

    installNativeHalf({
      addListener,
      async initConnection() {
        listUnfinished().forEach(report);
        return true;
      },
      async fetchProducts({ type, skus }: { type: string; skus: string[] }) {
        return skus
          .filter((id) => !id.startsWith('unknown'))
          .map((id) => ({ id, type, platform: 'ios', title: id, displayPrice: '₩1' }));
      },
      getAvailableItems: async () => transactions.filter(({ isPlan }) => isPlan),
      getPendingTransactionsIOS: async () =>
        listUnfinished().map((transaction) => ({ ...transaction, purchaseToken: transaction.id })),
      async requestPurchase(request: Request) {
        const { sku } = request.request.apple;
        const owned = transactions.find(
          ({ productId, isPlan, isFinished }) => productId === sku && (isPlan || !isFinished),
        );
        if (owned?.isAutoRenewing) return refuse('already-owned');
        if (!owned) customer.meanwhile?.();
        if (!owned && customer.does === 'cancel') return refuse('user-cancelled');
        if (!owned && customer.does === 'pay later') {
          asked.push(request);
          return refuse('deferred-payment');
        }
        const running = transactions.find(({ isPlan }) => isPlan && sku === lowerPlan);
        const transaction = owned ?? running ?? sell(request);
        report(transaction);
        return transaction;
      },
      async finishTransaction({ id }: PurchaseIOS) {
        const transaction = transactions.find((each) => each.id === id);
        if (!transaction || store.isStuck) return refuse('purchase-error');
        transaction.isFinished = true;
        transactions = transactions.filter(({ isPlan, isFinished }) => isPlan || !isFinished);
        return true;
      },
    });
  };

  const store: TestStore = {
    startRun,
    payNow() {
      const allowed = asked;
      asked = [];
      allowed.map(sell).forEach((transaction) => report(transaction));
    },
    cancelPlans() {
      transactions = transactions.map((each) => ({ ...each, isAutoRenewing: false }));
    },
    isStuck: false,
    payments: 0,
  };
  return store;
}
