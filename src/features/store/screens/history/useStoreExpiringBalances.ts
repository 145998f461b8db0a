import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { ExpiringBalance } from '@/core/api/records/store';

/** How far ahead the server looks for biscuits that expire. */
export const EXPIRING_DAYS = 30;

export const sumExpiring = (balances: readonly ExpiringBalance[]) =>
  balances.reduce((sum, { amount }) => sum + amount, 0);

/** The lots of biscuits that expire soon. */
export function useStoreExpiringBalances() {
  const { apiClient } = useDataSource();
  return useQuery({
    queryKey: createQueryKey('StoreExpiringBalances'),
    queryFn: async () => (await apiClient.store.getStoreExpiringBalances()).data,
  });
}
