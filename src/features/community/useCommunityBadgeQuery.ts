import { useQuery } from '@tanstack/react-query';

import { createQueryKey, queryRetry, useDataSource } from '@/core/api';
import type { CommunityBadgeRecord } from '@/core/api/records/community';
import { useSession } from '@/core/session';

type Options<Selected> = { enabled?: boolean; select?: (badge: CommunityBadgeRecord) => Selected };

/** What is new for the user in the community; nothing for those who have no profile there. */
export function useCommunityBadgeQuery<Selected = CommunityBadgeRecord>({
  enabled = true,
  select,
}: Options<Selected> = {}) {
  const { apiClient } = useDataSource();
  const { hasCommunityProfile = false } = useSession();
  return useQuery({
    queryKey: createQueryKey('CommunityBadge'),
    queryFn: async () =>
      hasCommunityProfile
        ? (await apiClient.community.getBadge()).data
        : { likeCount: 0, notificationCount: 0 },
    retry: queryRetry(1),
    enabled: enabled && hasCommunityProfile,
    select,
  });
}
