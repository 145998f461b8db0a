import { useQuery } from '@tanstack/react-query';
import { useId } from 'react';

import { useDataSource } from '@/core/api';

/** Lets the payment page act for the user once: every visit gets a new one, and keeps it to its end. */
export function useOnetimeToken() {
  const { apiClient } = useDataSource();
  // An earlier visit may still be open under this one.
  const visit = useId();
  return useQuery({
    queryKey: ['one-time-token', visit],
    queryFn: async () => (await apiClient.auth.getOneTimeToken()).data.accessToken,
    staleTime: Infinity,
    gcTime: 0,
  });
}
