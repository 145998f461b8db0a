import { useQuery } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { CommunityBadgeRecord } from '@/core/api/records/community';
import { useSession } from '@/core/session';

import type { QueryChoices } from './queryOptions';
import { useCommunityData } from './useCommunityData';

/** What is new for the user in the community; nothing for those who have no profile there. */
export function useCommunityBadgeQuery<Selected = CommunityBadgeRecord>({
  enabled = true,
  ...options
}: Omit<QueryChoices<CommunityBadgeRecord, Selected>, 'enabled'> & { enabled?: boolean } = {}) {
  const { communityApi } = useCommunityData();
  const { hasCommunityProfile = false } = useSession();
  return useQuery({
    retry: 1,
    ...options,
    queryKey: createQueryKey('CommunityBadge'),
    queryFn: async () =>
      hasCommunityProfile
        ? (await communityApi.getBadge()).data
        : { likeCount: 0, notificationCount: 0 },
    enabled: enabled && hasCommunityProfile,
  });
}
