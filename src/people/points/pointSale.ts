import { createContext, useContext, type ReactElement } from 'react';

import { useBottomSheet } from '@/ui/sheets';
import type { BottomSheetOperations, BottomSheetSlotPosition } from '@/ui/sheets';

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

type PointSale = SheetPurchase<PurchaseSheetArgs>;

const sellNothing: PointSale = () => Promise.reject(new Error('There is no store to buy from'));

/** Gives the sale that shows its sheets through those of its caller. The store fills it. */
export const PointSaleContext = createContext<(sheets: BottomSheetOperations) => PointSale>(
  () => sellNothing,
);

/**
 * Sells points in a sheet, again and again until the user has bought some or leaves. The sheet is the caller's
 * own: nothing is spent for somebody whom, or a list which, the user has left during the purchase.
 */
export function usePointSale(): PointSale {
  const sheets = useBottomSheet();
  return useContext(PointSaleContext)(sheets);
}
