import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { ConsumableActionType, ConsumableItem } from '@/core/api/records/store';

/** What each paid action costs, in biscuits, when the server names no price. */
export const usualPrices = {
  send_like: 4,
  send_special_like: 8,
  open_connection: 8,
  profile_unlock: 2,
  more_nearby_recommendation: 2,
  more_irregular_recommendation: 2,
  change_nickname: 12,
} as const satisfies Record<ConsumableActionType, number>;

type Options = {
  /** The list from which the action is taken, as the server names it. */
  feature?: string;
  enabled?: boolean;
};

const unknownYet: ConsumableItem = { isConsumable: false };

/** A gift of the server, or of a plan, pays for the next use. */
export const isFree = ({ isConsumable, itemCategory, balance }: ConsumableItem): boolean =>
  isConsumable && itemCategory === 'goods' && balance !== 0;

/** The price, or the free allowance, of one paid action. `refetch` asks even while `enabled` is false. */
export function useActionPrice(
  action: ConsumableActionType,
  { feature, enabled = true }: Options = {},
) {
  const { apiClient } = useDataSource();
  const { data, refetch } = useQuery({
    // An action costs the same wherever it is taken, so the features share one entry.
    queryKey: createQueryKey('StoreConsumableItem', action),
    queryFn: async () =>
      (await apiClient.store.getConsumableItemBy({ consumableActionType: action, feature })).data,
    enabled,
  });
  return {
    consumableItem: data ?? unknownYet,
    refetch,
    /**
     * Whether what was free when the user was told so costs points by now, as its free use was taken on another
     * device. Points are spent with a yes only, so the user has to be asked anew.
     */
    hasRunOut: async (shown: ConsumableItem | undefined) =>
      shown !== undefined && isFree(shown) && !isFree((await refetch()).data ?? shown),
  };
}
