import { useQueryClient, type QueryClient } from '@tanstack/react-query';

import { createQueryKey, QueryKey } from '@/core/api';
import type { CommunityPostListType, CommunityPostSummary } from '@/core/api/records/community';

import { patchCachedItems, withoutId, type CommunityPages } from './cachedPages';

export const createPostCacheActions = (queryClient: QueryClient) => ({
  /** A deleted post leaves every list, and takes along what was shown of it. */
  removePostFromCache(postId: number) {
    const postLists = [
      QueryKey.CommunityPostList,
      QueryKey.CommunityMyPostList,
      QueryKey.CommunityMyUpvotedPosts,
    ];
    postLists.forEach((queryKey) =>
      patchCachedItems<CommunityPostSummary>(queryClient, queryKey, withoutId(postId)),
    );
    const partsOfThePost = [
      createQueryKey('CommunityPostDetail', { postId }),
      createQueryKey('CommunityCommentList', { postId }),
      createQueryKey('CommunityCommentReplies', { postId }),
    ];
    partsOfThePost.forEach((queryKey) => queryClient.removeQueries({ queryKey }));
  },

  /** Under every filter. One page is then loaded again, not as many as the user had scrolled through. */
  async resetToFirstPageAndInvalidate(list: { categoryId: number; type: CommunityPostListType }) {
    const queryKey = createQueryKey('CommunityPostList', list);
    queryClient.setQueriesData<CommunityPages<CommunityPostSummary>>(
      { queryKey },
      (cached) =>
        cached && {
          pages: cached.pages.slice(0, 1),
          pageParams: cached.pageParams.slice(0, 1),
        },
    );
    await queryClient.invalidateQueries({ queryKey });
  },

  invalidateAllPostLists: () =>
    queryClient.invalidateQueries({ queryKey: QueryKey.CommunityPostList }),

  invalidateCommentReplies: (postId: number) =>
    queryClient.invalidateQueries({
      queryKey: createQueryKey('CommunityCommentReplies', { postId }),
    }),

  invalidatePostDetail: (postId: number) =>
    queryClient.invalidateQueries({ queryKey: createQueryKey('CommunityPostDetail', { postId }) }),
});

export const useCommunityPostCacheAction = () => createPostCacheActions(useQueryClient());
