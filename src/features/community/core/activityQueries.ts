import { createQueryKey } from '@/core/api';

import { useCommunityData } from './useCommunityData';
import { useCommunityPages, type PagedChoices } from './useCommunityPages';

/** The first requests stand on a screen beside other things, where few are enough. */
const requestCount = (cursor: object | undefined) => (cursor ? 10 : 5);

export function useCommunityActivityInfiniteQuery(choices: PagedChoices = {}) {
  const { communityApi } = useCommunityData();
  return useCommunityPages({
    ...choices,
    queryKey: createQueryKey('CommunityActivity'),
    loadPage: (cursor) => communityApi.getActivity({ ...cursor }),
    cursorAfter: ({ id, updatedAt }) => ({ lastId: id, lastUpdatedAt: updatedAt }),
  });
}

export function useCommunityReceivedLikesInfiniteQuery(choices: PagedChoices = {}) {
  const { communityApi } = useCommunityData();
  return useCommunityPages({
    ...choices,
    queryKey: createQueryKey('CommunityReceivedLikes'),
    loadPage: (cursor) => communityApi.getReceivedLikes({ ...cursor, limit: requestCount(cursor) }),
    cursorAfter: ({ likeId }) => ({ lastId: likeId }),
  });
}

export function useCommunitySentLikesInfiniteQuery({
  status,
  ...choices
}: PagedChoices & { status?: 'pending' | 'confirmed' } = {}) {
  const { communityApi } = useCommunityData();
  return useCommunityPages({
    ...choices,
    queryKey: createQueryKey('CommunitySentLikes', { status }),
    loadPage: (cursor) =>
      communityApi.getSentLikes({ ...cursor, status, limit: requestCount(cursor) }),
    cursorAfter: ({ likeId }) => ({ lastId: likeId }),
  });
}
