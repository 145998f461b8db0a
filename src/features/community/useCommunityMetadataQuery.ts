import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';

/** The board's categories and regions, which stay the same for the whole run. */
export function useCommunityMetadataQuery() {
  const { apiClient } = useDataSource();
  return useQuery({
    queryKey: createQueryKey('CommunityMetadata'),
    queryFn: async () => (await apiClient.community.getMetadata()).data,
    staleTime: Infinity,
    gcTime: Infinity,
  });
}
