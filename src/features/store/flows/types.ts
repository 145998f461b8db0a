import type { PurchaseSheetArgs, SheetPurchase } from '@/people/points/pointSale';

import type { SubscriptionSheetType } from '../core/types';

type SubscriptionSheetArgs = { type: SubscriptionSheetType; context: string };

export type ConsumablePurchase = {
  /** Sells points in a sheet, again and again until the user has bought some or leaves. */
  purchaseConsumableWithBottomSheet: SheetPurchase<PurchaseSheetArgs>;
};

export type SubscriptionPurchase = {
  purchaseSubscriptionWithBottomSheet: SheetPurchase<SubscriptionSheetArgs>;
  /** Opens the menu from which the user changes or cancels the plan. */
  changeSubscription: (options: { changeType: 'upgrade' | 'downgrade' }) => void;
  openManageSubscriptions: () => Promise<void>;
};
