import type { StorePurchase } from '../types';

// Without the app's prefix: the store's purchases outlive the user's signing out.
const key = 'store.purchases';

export const readPurchases = (): StorePurchase[] =>
  JSON.parse(localStorage.getItem(key) ?? '[]') as StorePurchase[];

const write = (purchases: StorePurchase[]) => localStorage.setItem(key, JSON.stringify(purchases));

export const holdPurchase = (purchase: StorePurchase) => write([...readPurchases(), purchase]);

export const replacePurchases = (
  change: (purchase: StorePurchase) => StorePurchase | undefined,
): void => write(readPurchases().flatMap((purchase) => change(purchase) ?? []));
