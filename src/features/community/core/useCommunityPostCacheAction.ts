import { useQueryClient, type Query, type QueryClient } from '@tanstack/react-query';

import { createQueryKey, QueryKey } from '@/core/api';
import type { CommunityPostListType, CommunityPostSummary } from '@/core/api/records/community';

import { patchCachedItems, withoutId, type CommunityPages } from './cachedPages';

/** What a post's page shows. */
const partsOfPosts = [
  'CommunityPostDetail',
  'CommunityCommentList',
  'CommunityCommentReplies',
] as const;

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
    partsOfPosts.forEach((name) =>
      queryClient.removeQueries({ queryKey: createQueryKey(name, { postId }) }),
    );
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

  /** Their pages may lie open below the one of `postId`. */
  invalidateOtherPosts(postId: number) {
    const isOther = ({ queryKey: [, post] }: Query) =>
      (post as { postId: number }).postId !== postId;
    partsOfPosts.forEach(
      (name) =>
        void queryClient.invalidateQueries({ queryKey: QueryKey[name], predicate: isOther }),
    );
  },
});

export const useCommunityPostCacheAction = () => createPostCacheActions(useQueryClient());
