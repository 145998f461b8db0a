import { useQueryClient, type QueryClient, type QueryFilters } from '@tanstack/react-query';

import { createQueryKey, QueryKey } from '@/core/api';
import type {
  CommunityCommentRecord,
  CommunityPostRecord,
  CommunityPostSummary,
  CommunityVoteType,
} from '@/core/api/records/community';

import { findComment, patchCommentList, patchReplies } from './cachedComments';
import { patchCachedItems, withoutId } from './cachedPages';
import { patchQueriesForGood } from './patchQueries';
import { toggleVote } from './voteRules';
import { beginVote, type Votes, type VoteUnderWay } from './votesUnderWay';

export type CommentVoteUnderWay = VoteUnderWay & {
  /** Goes on with what the vote has interrupted. */
  resumeLoads: () => void;
};

const votesOf = ({ myReaction, upvoteCount, downvoteCount }: Votes): Votes => ({
  myReaction,
  upvoteCount,
  ...(downvoteCount !== undefined && { downvoteCount }),
});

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
    updatePostVoteInCache(postId: number, voteType: CommunityVoteType): VoteUnderWay {
      const queryKey = createQueryKey('CommunityPostDetail', { postId });
      void queryClient.cancelQueries({ queryKey });
      const post = queryClient.getQueryData<CommunityPostRecord>(queryKey);
      if (post) queryClient.setQueryData(queryKey, toggleVote(post, voteType));
      return beginVote(queryClient, `post ${postId}`, post && votesOf(post));
    },

    correctPostVoteInCache(postId: number, votes: Votes) {
      patchQueriesForGood<CommunityPostRecord>(
        queryClient,
        createQueryKey('CommunityPostDetail', { postId }),
        (post) => ({ ...post, ...votes }),
      );
    },

    revertPostVoteInCache(postId: number, vote: VoteUnderWay) {
      const votes = vote.end();
      queryClient.setQueryData<CommunityPostRecord>(
        createQueryKey('CommunityPostDetail', { postId }),
        (post) => post && { ...post, ...votes },
      );
    },

    updateCommentVoteInCache(commentId: number, voteType: CommunityVoteType): CommentVoteUnderWay {
      const resumeLoads = interruptLoads(queryClient, [
        { queryKey: QueryKey.CommunityCommentList },
        { queryKey: QueryKey.CommunityCommentReplies },
      ]);
      const comment = findComment(queryClient, commentId)?.comment;
      const vote = beginVote(queryClient, `comment ${commentId}`, comment && votesOf(comment));
      patchComment(commentId, (shown) => toggleVote(shown, voteType));
      return { ...vote, resumeLoads };
    },

    correctCommentVoteInCache(commentId: number, votes: Votes) {
      patchComment(commentId, (comment) => ({ ...comment, ...votes }));
    },

    revertCommentVoteInCache(commentId: number, vote: VoteUnderWay) {
      const votes = vote.end();
      patchComment(commentId, (comment) => ({ ...comment, ...votes }));
      // The server may have counted the vote all the same.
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
