import type { ProduceItem, SubscriptionPlan } from '../../../src/core/api/records/store';

/** Store ids of the packs and plans are the ones that the app asks the platform store for. */
export const produceItems: readonly ProduceItem[] = [
  { id: 1, type: 'tolvane_point_20', amount: 20, extraAmount: 0, discountRate: 0 },
  { id: 2, type: 'tolvane_point_60', amount: 60, extraAmount: 9, discountRate: 15 },
  { id: 3, type: 'tolvane_point_130', amount: 130, extraAmount: 39, discountRate: 30 },
  { id: 4, type: 'tolvane_point_300', amount: 300, extraAmount: 126, discountRate: 42 },
  { id: 5, type: 'tolvane_point_700', amount: 700, extraAmount: 406, discountRate: 58 },
];

/** What the payment page takes for a pack in won, and what it gives on top, by the pack's id. */
export const webOffers: Readonly<Record<number, { price: number; bonus: number } | undefined>> = {
  1: { price: 3900, bonus: 2 },
  2: { price: 9900, bonus: 6 },
  3: { price: 19_900, bonus: 15 },
  4: { price: 39_900, bonus: 40 },
  5: { price: 79_900, bonus: 100 },
};

export const subscriptionPlans: readonly SubscriptionPlan[] = [
  {
    id: 1,
    productId: 'tolvane_chatplan',
    features: { ultimateOpenConnection: true, monthlySendLikes: 0, ultimateProfileView: false },
  },
  {
    id: 2,
    productId: 'tolvane_chatplan_basic',
    features: { ultimateOpenConnection: true, monthlySendLikes: 20, ultimateProfileView: true },
  },
];
