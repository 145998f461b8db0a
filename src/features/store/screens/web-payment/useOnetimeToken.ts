import { useQuery } from '@tanstack/react-query';

import { useDataSource } from '@/core/api';

/** Lets the payment page act for the user once: every visit gets a new one, and keeps it to its end. */
export function useOnetimeToken() {
  const { apiClient } = useDataSource();
  return useQuery({
    queryKey: ['one-time-token'],
    queryFn: async () => (await apiClient.auth.getOneTimeToken()).data.accessToken,
    staleTime: Infinity,
    gcTime: 0,
  });
}
