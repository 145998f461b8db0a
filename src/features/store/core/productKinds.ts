import type { StorePurchase } from './types';

/** Store ids of the point packs. */
export const CONSUMABLE_SKUS: readonly string[] = [
  'tolvane_point_20',
  'tolvane_point_60',
  'tolvane_point_130',
  'tolvane_point_300',
  'tolvane_point_700',
];

/** The packs that the purchase sheet has room for. */
export const BOTTOM_SHEET_CONSUMABLE_SKUS: readonly string[] = [
  'tolvane_point_20',
  'tolvane_point_60',
  'tolvane_point_130',
];

/** Store ids of the plans. */
export const SUBSCRIPTION_SKUS: readonly string[] = ['tolvane_chatplan_basic', 'tolvane_chatplan'];

/** A smaller number is a higher plan. */
export const SUBSCRIPTION_PLAN_PRIORITY: Readonly<Record<string, number | undefined>> = {
  tolvane_chatplan_basic: 1,
  tolvane_chatplan: 2,
};

type PurchaseType = 'consumable' | 'subscription' | 'unknown';

export function getPurchaseType(productId?: string): PurchaseType {
  if (productId === undefined) return 'unknown';
  if (CONSUMABLE_SKUS.includes(productId)) return 'consumable';
  return SUBSCRIPTION_SKUS.includes(productId) ? 'subscription' : 'unknown';
}

export function filterPurchasesByType(purchases: readonly StorePurchase[]) {
  const ofType = (type: PurchaseType) =>
    purchases.filter(({ productId }) => getPurchaseType(productId) === type);
  return {
    consumablePurchases: ofType('consumable'),
    subscriptionPurchases: ofType('subscription'),
  };
}
