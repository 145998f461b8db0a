import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import { useCountry } from '@/core/market';

/** Whether the user has proved who they are. Only Japan asks for it. */
export function useLiquidIdentityVerification({ enabled = false } = {}) {
  const { apiClient } = useDataSource();
  const { isKorea } = useCountry();
  const { data: identityVerification, refetch } = useQuery({
    queryKey: createQueryKey('IdentityVerification'),
    queryFn: async () => (await apiClient.auth.getIdentityVerification()).data,
    enabled: enabled && !isKorea,
  });

  const refetchIdentityVerification = async () =>
    isKorea ? 'verified' : (await refetch()).data?.state;

  const identityVerificationState = isKorea ? 'verified' : identityVerification?.state;

  return {
    identityVerification,
    identityVerificationState,
    isIdentityVerified: identityVerificationState === 'verified',
    refetchIdentityVerification,
  };
}
