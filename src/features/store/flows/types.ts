import type { ReactElement } from 'react';

import type { BottomSheetSlotPosition } from '@/ui/sheets';

import type { SubscriptionSheetType } from '../core/types';

/** The paid action that ran out of points. */
export type PurchaseSheetContext =
  | 'send_like'
  | 'send_special_like'
  | 'open_connection'
  | 'unlock_profile_received_up'
  | 'unlock_profile_profile_view'
  | 'unlock_profile_nearby'
  | 'unlock_profile_explore'
  | 'unlock_profile_irregular_recommendation'
  | 'more_nearby_recommendation'
  | 'more_irregular_recommendation'
  | 'change_nickname';

type PurchaseSheetArgs = {
  title: string;
  description?: string;
  profile?: { imageUrl?: string; nickname: string; position: BottomSheetSlotPosition };
  /** Shown when no `profile` is given. */
  customHeaderComponent?: ReactElement;
  context: PurchaseSheetContext;
};

type SubscriptionSheetArgs = { type: SubscriptionSheetType; context: string };

/** Without `onClose`, the user's leaving the sheet fails with "close_bottom_sheet". */
type SheetPurchase<Args> = <Bought, Left = Bought>(options: {
  args: Args;
  /** Does what the user wanted to do before the purchase. */
  onSuccess: () => Bought | Promise<Bought>;
  onClose?: () => Left | Promise<Left>;
}) => Promise<Bought | Left>;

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
