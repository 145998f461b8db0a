import type { ConsumableItem } from '@/core/api/records/store';
import { BISCUIT_AMOUNT } from '@/core/store/biscuitAmount';

type LikePrice = { isFree: boolean; point: number };

/** What the next like costs. Without an item the server named no price. */
export function getLikePrice(item: ConsumableItem | undefined): LikePrice {
  const { isConsumable = false, itemCategory, itemAmount, balance = 0 } = item ?? {};
  const isFree = isConsumable && itemCategory === 'goods' && balance > 0;
  const price = (itemCategory === 'point' && itemAmount) || BISCUIT_AMOUNT.sendLike;
  return { isFree, point: isFree ? 0 : price };
}

/** No spark is free, but one may cost nothing. */
export const getSparkPrice = (item: ConsumableItem | undefined): number =>
  item?.itemAmount ?? BISCUIT_AMOUNT.sendSpecialLike;
