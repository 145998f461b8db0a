import { useQuery } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { CommunityProfileRecord } from '@/core/api/records/community';

import { keptForTheRun, type QueryChoices } from './queryOptions';
import { useCommunityData } from './useCommunityData';

/** How the user appears on the board. */
export function useCommunityUserQuery<Selected = CommunityProfileRecord>(
  options: QueryChoices<CommunityProfileRecord, Selected> = {},
) {
  const { communityApi } = useCommunityData();
  return useQuery({
    ...keptForTheRun,
    ...options,
    queryKey: createQueryKey('CommunityUser'),
    queryFn: async () => (await communityApi.getUser()).data,
  });
}
