import type { ConsumableActionType } from '@/core/api/records/store';
import { useActionPrice, usualPrices } from '@/core/store/actionPrice';
import { pauseBetweenSheets, useBottomSheet } from '@/ui/sheets';

import { isPointNotEnoughError } from '../refusals';
import { askForPoints, type PointQuestion } from './askForPoints';
import { usePointSale, type PurchaseSheetArgs } from './pointSale';

type PaidAction<Done> = {
  /** Shown with the price before anything is done. */
  question: Omit<PointQuestion, 'point'>;
  /** The call that the server charges for. */
  carryOut: () => Promise<Done>;
  /** Shown when the user has too few points. */
  sale: PurchaseSheetArgs;
  /** Does it once points have been bought, where a failure then has other words. */
  carryOutAfterSale?: () => Promise<Done>;
};

/**
 * Does what costs points: names the price, asks, and has the server do it. Who lacks points is sold some, and
 * not asked again. Fails with "close_bottom_sheet" when the user leaves, else as the action does.
 */
export function usePaidAction(
  name: ConsumableActionType,
  /** The list from which it is taken, as the server names it. The price is then known before a press. */
  { feature }: { feature?: string } = {},
) {
  const sheets = useBottomSheet();
  const sellPoints = usePointSale();
  const { refetch: fetchPrice } = useActionPrice(name, {
    feature,
    enabled: feature !== undefined,
  });

  return async <Done>({
    question,
    carryOut,
    sale,
    carryOutAfterSale = carryOut,
  }: PaidAction<Done>): Promise<Done> => {
    const { data: price } = await fetchPrice();
    const point = price?.itemAmount ?? usualPrices[name];
    const { action } = await askForPoints(sheets, { ...question, point });
    if (action === 'close') throw new Error('close_bottom_sheet');
    try {
      return await carryOut();
    } catch (error) {
      if (!isPointNotEnoughError(error)) throw error;
    }
    await pauseBetweenSheets();
    return sellPoints({ args: sale, onSuccess: carryOutAfterSale });
  };
}
