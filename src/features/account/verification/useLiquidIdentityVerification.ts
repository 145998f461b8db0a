import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import { useCountry } from '@/core/market';

/** Whether the user has proved who they are. Only Japan asks for it; without `enabled` the cache answers. */
export function useLiquidIdentityVerification({ enabled = false } = {}) {
  const { apiClient } = useDataSource();
  const { isKorea } = useCountry();
  const { data, refetch } = useQuery({
    queryKey: createQueryKey('IdentityVerification'),
    queryFn: async () => (await apiClient.auth.getIdentityVerification()).data,
    enabled,
  });
  const identityVerificationState = isKorea ? 'verified' : data?.state;

  return {
    identityVerificationState,
    isIdentityVerified: identityVerificationState === 'verified',
    /** Never fails: without an answer it gives the state known before. */
    refetchIdentityVerification: async () => (isKorea ? 'verified' : (await refetch()).data?.state),
  };
}
