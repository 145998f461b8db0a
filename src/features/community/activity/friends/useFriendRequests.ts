import {
  useCommunityReceivedLikesInfiniteQuery,
  useCommunitySentLikesInfiniteQuery,
} from '@/features/community/core';
import { joinLists } from '@/ui/components/queryState';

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
    query: joinLists(
      [received.query, pending.query, sent.query],
      received.data.length + sent.data.length + pending.totalCount > 0,
    ),
    refetch: async () => {
      await Promise.all([received.handleRefetch(), pending.handleRefetch()]);
      await sent.handleRefetch();
    },
  };
}
