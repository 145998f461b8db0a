import {
  useQueryClient,
  type QueryClient,
  type QueryFilters,
  type QueryKey as Key,
} from '@tanstack/react-query';

import { createQueryKey, QueryKey } from '@/core/api';
import type {
  CommunityCommentRecord,
  CommunityPostRecord,
  CommunityPostSummary,
  CommunityVoteType,
} from '@/core/api/records/community';

import { patchCommentList, patchReplies } from './cachedComments';
import { patchCachedItems, withoutId } from './cachedPages';
import { patchQueriesForGood } from './patchQueries';
import { toggleVote } from './voteRules';

type Votes = { upvoteCount: number; myReaction: CommunityVoteType | null };

export type PostVoteSnapshot = { previous: CommunityPostRecord | undefined; queryKey: Key };

type CachedEntries = [Key, unknown][];
export type CommentVoteSnapshot = {
  previousCommentList: CachedEntries;
  previousCommentReplies: CachedEntries;
  /** Goes on with what the vote has interrupted. */
  resumeLoads: () => void;
};

/**
 * Stops loads whose answers wouldn't know of a vote yet. They may be bringing a new comment or the
 * replies that the user asked for, so the result starts them again.
 */
function interruptLoads(queryClient: QueryClient, lists: QueryFilters[]) {
  const loads = lists
    .flatMap((list) => queryClient.getQueryCache().findAll({ ...list, fetchStatus: 'fetching' }))
    .map((query) => ({ query, meta: query.state.fetchMeta ?? undefined }));
  lists.forEach((list) => void queryClient.cancelQueries(list));
  return () =>
    loads.forEach(({ query, meta }) => {
      // A load that fails is known to its list.
      if (query.isActive()) query.fetch(undefined, { meta }).catch(() => undefined);
    });
}

export const createVoteCacheActions = (queryClient: QueryClient) => {
  /** A comment is known by its id alone, on whatever page it is. */
  const patchComment = (
    commentId: number,
    update: (comment: CommunityCommentRecord) => CommunityCommentRecord,
  ) => {
    const patch = (comment: CommunityCommentRecord) =>
      comment.id === commentId ? update(comment) : comment;
    patchCommentList(queryClient, {}, patch);
    patchReplies(queryClient, {}, patch);
  };

  return {
    updatePostVoteInCache(postId: number, voteType: CommunityVoteType): PostVoteSnapshot {
      const queryKey = createQueryKey('CommunityPostDetail', { postId });
      void queryClient.cancelQueries({ queryKey });
      const previous = queryClient.getQueryData<CommunityPostRecord>(queryKey);
      if (previous) queryClient.setQueryData(queryKey, toggleVote(previous, voteType));
      return { previous, queryKey };
    },

    correctPostVoteInCache(postId: number, votes: Votes & { downvoteCount: number }) {
      patchQueriesForGood<CommunityPostRecord>(
        queryClient,
        createQueryKey('CommunityPostDetail', { postId }),
        (post) => ({ ...post, ...votes }),
      );
    },

    revertPostVoteInCache({ previous, queryKey }: PostVoteSnapshot) {
      if (!previous) return;
      const { upvoteCount, downvoteCount, myReaction } = previous;
      // A comment may have been counted since.
      queryClient.setQueryData<CommunityPostRecord>(
        queryKey,
        (post) => post && { ...post, upvoteCount, downvoteCount, myReaction },
      );
    },

    updateCommentVoteInCache(commentId: number, voteType: CommunityVoteType): CommentVoteSnapshot {
      const [comments, replies] = [
        { queryKey: QueryKey.CommunityCommentList },
        { queryKey: QueryKey.CommunityCommentReplies },
      ];
      const resumeLoads = interruptLoads(queryClient, [comments, replies]);
      const snapshot = {
        resumeLoads,
        previousCommentList: queryClient.getQueriesData(comments),
        previousCommentReplies: queryClient.getQueriesData(replies),
      };
      patchComment(commentId, (comment) => toggleVote(comment, voteType));
      return snapshot;
    },

    correctCommentVoteInCache(commentId: number, votes: Votes) {
      patchComment(commentId, (comment) => ({ ...comment, ...votes }));
    },

    revertCommentVoteInCache({ previousCommentList, previousCommentReplies }: CommentVoteSnapshot) {
      [...previousCommentList, ...previousCommentReplies].forEach(([queryKey, value]) => {
        if (value !== undefined) queryClient.setQueryData(queryKey, value);
      });
      // What was written or deleted since the vote is missing from these.
      void queryClient.invalidateQueries({ queryKey: QueryKey.CommunityCommentList });
      void queryClient.invalidateQueries({ queryKey: QueryKey.CommunityCommentReplies });
    },

    removePostFromMyUpvotedPosts(postId: number) {
      patchCachedItems<CommunityPostSummary>(
        queryClient,
        QueryKey.CommunityMyUpvotedPosts,
        withoutId(postId),
      );
    },
  };
};

export const useCommunityVoteCacheAction = () => createVoteCacheActions(useQueryClient());
