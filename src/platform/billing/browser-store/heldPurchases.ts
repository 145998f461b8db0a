import type { StorePurchase } from '../types';

/** One that is paid later has no order number until then, as on Android. */
type HeldPurchase = StorePurchase & { paidAt?: number };

// Without the app's prefix: the store's purchases outlive the user's signing out.
const key = 'store.purchases';

const read = () => JSON.parse(localStorage.getItem(key) ?? '[]') as HeldPurchase[];

const write = (purchases: HeldPurchase[]) => localStorage.setItem(key, JSON.stringify(purchases));

export const readPurchases = (): StorePurchase[] =>
  read().map(({ paidAt = 0, ...purchase }) =>
    paidAt > Date.now() ? { ...purchase, transactionId: undefined, isPending: true } : purchase,
  );

export const holdPurchase = (purchase: HeldPurchase) => write([...read(), purchase]);

export const replacePurchases = (
  change: (purchase: HeldPurchase) => HeldPurchase | undefined,
): void => write(read().flatMap((purchase) => change(purchase) ?? []));
