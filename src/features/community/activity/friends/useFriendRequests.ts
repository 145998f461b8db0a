import {
  useCommunityReceivedLikesInfiniteQuery,
  useCommunitySentLikesInfiniteQuery,
} from '@/features/community/core';

import { hasOwnPendingScreen } from './friendSections';

/** The requests of both directions. What is listed as sent depends on how many still wait. */
export function useFriendRequests() {
  const received = useCommunityReceivedLikesInfiniteQuery();
  const pending = useCommunitySentLikesInfiniteQuery({ status: 'pending' });
  const sent = useCommunitySentLikesInfiniteQuery({
    enabled: !pending.isFetching,
    status: hasOwnPendingScreen(pending.totalCount) ? 'confirmed' : undefined,
  });
  return {
    received,
    sent,
    pendingTotalCount: pending.totalCount,
    isLoading: received.isLoading || pending.isLoading || sent.isLoading,
    refetch: async () => {
      await Promise.all([received.handleRefetch(), pending.handleRefetch()]);
      await sent.handleRefetch();
    },
  };
}
