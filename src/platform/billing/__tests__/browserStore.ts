import type { BuyerAnswer } from '../browser-store/askToBuy';
import type { Customer, TestStore } from './createPhone';

const answers: Record<Customer['does'], BuyerAnswer> = {
  pay: 'buy',
  'pay later': 'later',
  cancel: 'cancel',
};

/** The browser's stand-in, whose window the customer answers. */
export function createBrowserStore(customer: Customer): TestStore {
  const entries = new Map<string, string>();
  let payingLater = 0;
  const store: TestStore = {
    startRun() {
      Object.assign(globalThis, {
        localStorage: {
          getItem: (key: string) => entries.get(key) ?? null,
          setItem(key: string, value: string) {
            const isForgetting = value.length < (entries.get(key) ?? '').length;
            if (store.isStuck && isForgetting) throw new Error('The store is busy');
            entries.set(key, value);
          },
        },
      });
      jest.doMock('@/platform/pageLanguage', () => ({ getPageLanguage: () => 'ko' }));
      jest.doMock('../browser-store/askToBuy', () => ({
        async askToBuy() {
          if (customer.does === 'pay') store.payments += 1;
          if (customer.does === 'pay later') payingLater += 1;
          return answers[customer.does];
        },
      }));
    },
    payNow() {
      store.payments += payingLater;
      payingLater = 0;
      jest.advanceTimersByTime(60_000);
    },
    isStuck: false,
    payments: 0,
  };
  return store;
}
