import { useQuery } from '@tanstack/react-query';

import { useDataSource } from '@/core/api';

/** Lets the payment page act for the user once: every visit needs a new one. */
export function useOnetimeToken() {
  const { apiClient } = useDataSource();
  const query = useQuery({
    queryKey: ['one-time-token'],
    queryFn: async () => (await apiClient.auth.getOneTimeToken()).data,
    gcTime: 0,
  });
  return { ...query, oneTimeToken: query.data?.accessToken };
}
