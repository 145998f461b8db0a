import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { ConsumableActionType, ConsumableItem } from '@/core/api/records/store';

type Options = {
  consumableActionType: ConsumableActionType;
  feature?: string;
  enabled?: boolean;
};

const unknownYet: ConsumableItem = { isConsumable: false };

/** The price, or the free allowance, of one paid action. `refetch` asks even while `enabled` is false. */
export function useStoreConsumableItem({ consumableActionType, feature, enabled = true }: Options) {
  const { apiClient } = useDataSource();
  const { data, refetch, isLoading } = useQuery({
    // An action costs the same wherever it is taken, so the features share one entry.
    queryKey: createQueryKey('StoreConsumableItem', consumableActionType),
    queryFn: async () =>
      (await apiClient.store.getConsumableItemBy({ consumableActionType, feature })).data,
    enabled,
  });
  return { consumableItem: data ?? unknownYet, refetch, isLoading };
}
