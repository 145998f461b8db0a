import { useQuery } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { CommunityMetadataRecord } from '@/core/api/records/community';

import { keptForTheRun, type QueryChoices } from './queryOptions';
import { useCommunityData } from './useCommunityData';

/** The board's categories and regions, and which categories are open to the user. */
export function useCommunityMetadataQuery<Selected = CommunityMetadataRecord>(
  options: QueryChoices<CommunityMetadataRecord, Selected> = {},
) {
  const { communityApi } = useCommunityData();
  return useQuery({
    ...keptForTheRun,
    ...options,
    queryKey: createQueryKey('CommunityMetadata'),
    queryFn: async () => (await communityApi.getMetadata()).data,
  });
}
