import { useQueryClient, type QueryClient } from '@tanstack/react-query';

import { createQueryKey, QueryKey } from '@/core/api';
import type {
  CommunityCommentRecord,
  CommunityMyCommentRecord,
  CommunityPostRecord,
  CommunityPostSummary,
} from '@/core/api/records/community';
import { translate } from '@/core/i18n';

import { patchCommentList, patchReplies } from './cachedComments';
import { patchCachedItems, withoutId } from './cachedPages';
import { patchQueries } from './patchQueries';

export const createCommentCacheActions = (queryClient: QueryClient) => ({
  /** A deleted comment keeps its place in the conversation, without its words. */
  removeCommentFromCache(postId: number, commentId: number) {
    const markDeleted = (comment: CommunityCommentRecord) =>
      comment.id === commentId
        ? { ...comment, isDeleted: true, content: translate('삭제된 댓글입니다.t') }
        : comment;
    patchCommentList(queryClient, { postId }, markDeleted);
    patchReplies(queryClient, { postId }, markDeleted);
    patchCachedItems<CommunityMyCommentRecord>(
      queryClient,
      QueryKey.CommunityMyCommentList,
      withoutId(commentId),
    );
  },

  updateCommentCountInCache(postId: number, delta: number) {
    const recount = <Post extends { commentCount: number }>(post: Post) => ({
      ...post,
      commentCount: post.commentCount + delta,
    });
    [QueryKey.CommunityPostList, QueryKey.CommunityMyPostList].forEach((queryKey) =>
      patchCachedItems<CommunityPostSummary>(
        queryClient,
        queryKey,
        (posts) => posts.map((post) => (post.id === postId ? recount(post) : post)),
        // A load under way may have counted it already.
        patchQueries,
      ),
    );
    queryClient.setQueryData<CommunityPostRecord>(
      createQueryKey('CommunityPostDetail', { postId }),
      (post) => post && recount(post),
    );
  },
});

export const useCommunityCommentCacheAction = () => createCommentCacheActions(useQueryClient());
