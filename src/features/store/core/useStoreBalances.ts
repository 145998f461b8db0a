import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';

/** The user's biscuits. `refetch` asks the server even while `enabled` is false. */
export function useStoreBalances({ enabled }: { enabled: boolean } = { enabled: false }) {
  const { apiClient } = useDataSource();
  const { data, refetch } = useQuery({
    queryKey: createQueryKey('StoreBalances'),
    queryFn: async () => (await apiClient.store.getStoreBalances()).data,
    enabled,
  });
  const points = data?.filter(({ category }) => category === 'point') ?? [];
  return { totalPoint: points.reduce((sum, { balance }) => sum + balance, 0), refetch };
}
