import type { ConsumableItem } from '@/core/api/records/store';
import { usualPrices } from '@/core/store/actionPrice';

type LikePrice = { isFree: boolean; point: number };

/** What the next like costs. Without an item the server named no price. */
export function getLikePrice(item: ConsumableItem | undefined): LikePrice {
  const { isConsumable = false, itemCategory, itemAmount, balance = 0 } = item ?? {};
  const isFree = isConsumable && itemCategory === 'goods' && balance > 0;
  const price = (itemCategory === 'point' && itemAmount) || usualPrices.send_like;
  return { isFree, point: isFree ? 0 : price };
}

/** No spark is free, but one may cost nothing. */
export const getSparkPrice = (item: ConsumableItem | undefined): number =>
  item?.itemAmount ?? usualPrices.send_special_like;
