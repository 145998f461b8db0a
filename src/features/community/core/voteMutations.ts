import { useMutation, useQueryClient } from '@tanstack/react-query';

import { createQueryKey, QueryKey } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import type {
  CommunityPostRecord,
  CommunityVoteResult,
  CommunityVoteType,
} from '@/core/api/records/community';

import { findComment } from './cachedComments';
import { useCommunityData } from './useCommunityData';
import type { MutationChoices } from './useCommunityMutation';
import {
  useCommunityVoteCacheAction,
  type CommentVoteUnderWay,
} from './useCommunityVoteCacheAction';
import type { Votes, VoteUnderWay } from './votesUnderWay';

/** A caller may listen to the start of a vote, but what is kept for its failure is the cache's. */
type VoteChoices<Variables, UnderWay> = Omit<
  MutationChoices<CommunityVoteResult, Variables, UnderWay>,
  'onMutate'
> & { onMutate?: (variables: Variables) => unknown };

/** The server has counted a vote when it says of the target what the screen has shown since the press. */
const confirmVote = (shown?: Votes, known?: Votes): ApiBody<CommunityVoteResult> | undefined =>
  shown && known?.myReaction === shown.myReaction
    ? {
        data: {
          upvoteCount: known.upvoteCount,
          downvoteCount: known.downvoteCount ?? 0,
          voteType: known.myReaction,
        },
      }
    : undefined;

type PostVote = { postId: number; voteType: CommunityVoteType };

/** Shows the vote at once; the server's answer corrects the counts, a failure takes it back. */
export function useCommunityPostVoteMutation(choices: VoteChoices<PostVote, VoteUnderWay> = {}) {
  const { communityApi } = useCommunityData();
  const queryClient = useQueryClient();
  const cache = useCommunityVoteCacheAction();
  return useMutation<CommunityVoteResult, Error, PostVote, VoteUnderWay>({
    ...choices,
    mutationFn: async ({ postId, voteType }) => {
      const queryKey = createQueryKey('CommunityPostDetail', { postId });
      const shown = queryClient.getQueryData<CommunityPostRecord>(queryKey);
      const vote = { targetType: 'post', targetId: postId, voteType } as const;
      const result = await communityApi.createVote(vote, async () =>
        confirmVote(shown, (await communityApi.getPostDetail({ postId })).data),
      );
      return result.data;
    },
    onMutate: async (vote) => {
      const underWay = cache.updatePostVoteInCache(vote.postId, vote.voteType);
      await choices.onMutate?.(vote);
      return underWay;
    },
    onSuccess: (result, vote, underWay, context) => {
      const { postId } = vote;
      const { upvoteCount, downvoteCount, voteType: myReaction } = result;
      const votes = { upvoteCount, downvoteCount, myReaction };
      underWay.end(votes);
      cache.correctPostVoteInCache(postId, votes);
      if (myReaction === null) cache.removePostFromMyUpvotedPosts(postId);
      else void queryClient.invalidateQueries({ queryKey: QueryKey.CommunityMyUpvotedPosts });
      return choices.onSuccess?.(result, vote, underWay, context);
    },
    onError: (error, vote, underWay, context) => {
      if (underWay) cache.revertPostVoteInCache(vote.postId, underWay);
      return choices.onError?.(error, vote, underWay, context);
    },
  });
}

type CommentVote = { commentId: number; voteType: CommunityVoteType };

export function useCommunityCommentVoteMutation(
  choices: VoteChoices<CommentVote, CommentVoteUnderWay> = {},
) {
  const { communityApi } = useCommunityData();
  const queryClient = useQueryClient();
  const cache = useCommunityVoteCacheAction();
  return useMutation<CommunityVoteResult, Error, CommentVote, CommentVoteUnderWay>({
    ...choices,
    mutationFn: async ({ commentId, voteType }) => {
      const place = findComment(queryClient, commentId);
      const vote = { targetType: 'comment', targetId: commentId, voteType } as const;
      const result = await communityApi.createVote(vote, async () => {
        if (!place) return undefined;
        const { postId, parentId, lastId } = place;
        const { data } = await (parentId === undefined
          ? communityApi.getCommentList({ postId, lastId })
          : communityApi.getCommentReplies({ postId, commentId: parentId }));
        return confirmVote(
          place.comment,
          data.items.find(({ id }) => id === commentId),
        );
      });
      return result.data;
    },
    onMutate: async (vote) => {
      const underWay = cache.updateCommentVoteInCache(vote.commentId, vote.voteType);
      await choices.onMutate?.(vote);
      return underWay;
    },
    onSuccess: (result, vote, underWay, context) => {
      const votes = { upvoteCount: result.upvoteCount, myReaction: result.voteType };
      underWay.end(votes);
      cache.correctCommentVoteInCache(vote.commentId, votes);
      underWay.resumeLoads();
      return choices.onSuccess?.(result, vote, underWay, context);
    },
    onError: (error, vote, underWay, context) => {
      if (underWay) cache.revertCommentVoteInCache(vote.commentId, underWay);
      return choices.onError?.(error, vote, underWay, context);
    },
  });
}
