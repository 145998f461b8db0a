import { useQuery } from '@tanstack/react-query';

import { useDataSource } from '@/core/api';

/** The account's own identifiers, fetched once and then kept; callers pass whether anybody is signed in. */
export function useAccountSettingRepository({ enabled = false }: { enabled?: boolean } = {}) {
  const { apiClient } = useDataSource();
  const query = useQuery({
    queryKey: ['ACCOUNT_SETTING'],
    queryFn: async () => (await apiClient.setting.getAccountSetting()).data,
    staleTime: Infinity,
    gcTime: Infinity,
    retry: 0,
    enabled,
  });
  return { query, setting: query.data, error: query.error, refetch: query.refetch };
}
