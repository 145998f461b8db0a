import { createHeldEvents } from '@/platform/billing/createHeldEvents';
import type { Billing, PurchaseAnswer, StoreError, StorePurchase } from '@/platform/billing/types';

export { storeErrorCodes } from '@/platform/billing/storeErrorCodes';

const purchases = createHeldEvents<StorePurchase>();
let answerRequest: (answer: PurchaseAnswer) => void = () => undefined;

const toProduct = (id: string) => ({ id, platform: 'android' as const, title: id, price: 9 });

/** For tests: a store that sells every id and does nothing by itself; the test plays its part. */
export const billing = {
  nameBuyer: async (account: string) => account,
  fetchProducts: jest.fn(async (ids: readonly string[]) => ids.map(toProduct)),
  fetchSubscriptions: jest.fn(async (ids: readonly string[]) => ids.map(toProduct)),
  requestPurchase: jest.fn(
    () =>
      new Promise<PurchaseAnswer>((answer) => {
        answerRequest = answer;
      }),
  ),
  onPurchase: purchases.listen,
  finishTransaction: jest.fn(async () => undefined),
  getAvailablePurchases: jest.fn(async (): Promise<StorePurchase[]> => []),
  openSubscriptionPage: jest.fn(async () => undefined),
} satisfies Billing;

/** Phones report what a request is answered with as well. */
export const reportPurchase = (purchase: StorePurchase) => {
  purchases.emit(purchase);
  answerRequest({ purchase });
};
export const refusePurchase = (error: StoreError) => answerRequest({ error });
