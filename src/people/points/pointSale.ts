import { createContext, useContext, type ReactElement } from 'react';

import type { BottomSheetSlotPosition } from '@/ui/sheets';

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

export type PurchaseSheetArgs = {
  title: string;
  description?: string;
  profile?: { imageUrl?: string; nickname: string; position: BottomSheetSlotPosition };
  /** Shown when no `profile` is given. */
  customHeaderComponent?: ReactElement;
  context: PurchaseSheetContext;
};

/** Without `onClose`, the user's leaving the sheet fails with "close_bottom_sheet". */
export type SheetPurchase<Args> = <Bought, Left = Bought>(options: {
  args: Args;
  /** Does what the user wanted to do before the purchase. */
  onSuccess: () => Bought | Promise<Bought>;
  onClose?: () => Left | Promise<Left>;
}) => Promise<Bought | Left>;

const sellNothing: SheetPurchase<PurchaseSheetArgs> = () =>
  Promise.reject(new Error('There is no store to buy from'));

/** Sells points in a sheet, again and again until the user has bought some or leaves. The store fills it. */
export const PointSaleContext = createContext(sellNothing);

export const usePointSale = () => useContext(PointSaleContext);
