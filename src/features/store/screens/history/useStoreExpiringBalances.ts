import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';

/** How far ahead the server looks for biscuits that expire. */
export const EXPIRING_DAYS = 30;

/** The lots of biscuits that expire soon. */
export function useStoreExpiringBalances({ enabled }: { enabled: boolean } = { enabled: false }) {
  const { apiClient } = useDataSource();
  const {
    data: expiringBalanceList = [],
    refetch,
    isLoading,
    isError,
  } = useQuery({
    queryKey: createQueryKey('StoreExpiringBalances'),
    queryFn: async () => (await apiClient.store.getStoreExpiringBalances()).data,
    enabled,
  });
  const totalExpiringBalance = expiringBalanceList.reduce((sum, { amount }) => sum + amount, 0);
  return { expiringBalanceList, totalExpiringBalance, refetch, isLoading, isError };
}
