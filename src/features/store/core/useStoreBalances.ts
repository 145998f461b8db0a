import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { StoreBalance } from '@/core/api/records/store';

const sumPoints = (balances: StoreBalance[]) =>
  balances
    .filter(({ category }) => category === 'point')
    .reduce((sum, { balance }) => sum + balance, 0);

/** How many biscuits the user has. */
export function useStoreBalances() {
  const { apiClient } = useDataSource();
  return useQuery({
    queryKey: createQueryKey('StoreBalances'),
    queryFn: async () => (await apiClient.store.getStoreBalances()).data,
    select: sumPoints,
  });
}
