import { useQuery } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import { useSession } from '@/core/session';

import { useCommunityData } from './useCommunityData';

/** Asks for next to nothing, to hear whether the server lets the user in. */
export function useCommunitySuspensionQuery({ enabled = true }: { enabled?: boolean } = {}) {
  const { communityApi } = useCommunityData();
  const { hasCommunityProfile = false } = useSession();
  return useQuery({
    queryKey: createQueryKey('CommunitySuspensionCheck'),
    queryFn: async () => {
      await communityApi.getMyPostList({ limit: 1 });
      return true;
    },
    staleTime: 0,
    gcTime: Infinity,
    enabled: enabled && hasCommunityProfile,
  });
}
