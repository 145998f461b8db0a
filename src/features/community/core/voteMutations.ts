import { useMutation, useQueryClient } from '@tanstack/react-query';

import { createQueryKey, QueryKey } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import type {
  CommunityCommentRecord,
  CommunityPostRecord,
  CommunityVoteResult,
  CommunityVoteType,
} from '@/core/api/records/community';

import { findComment } from './cachedComments';
import { useCommunityData } from './useCommunityData';
import type { MutationChoices } from './useCommunityMutation';
import {
  useCommunityVoteCacheAction,
  type CommentVoteSnapshot,
  type PostVoteSnapshot,
} from './useCommunityVoteCacheAction';

/** A caller may listen to the start of a vote, but what is kept for its failure is the cache's. */
type VoteChoices<Variables, Snapshot> = Omit<
  MutationChoices<CommunityVoteResult, Variables, Snapshot>,
  'onMutate'
> & { onMutate?: (variables: Variables) => unknown };

type Votes = Pick<CommunityCommentRecord, 'upvoteCount' | 'myReaction'> & {
  downvoteCount?: number;
};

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
export function useCommunityPostVoteMutation(
  choices: VoteChoices<PostVote, PostVoteSnapshot> = {},
) {
  const { communityApi } = useCommunityData();
  const queryClient = useQueryClient();
  const cache = useCommunityVoteCacheAction();
  return useMutation<CommunityVoteResult, Error, PostVote, PostVoteSnapshot>({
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
      const snapshot = cache.updatePostVoteInCache(vote.postId, vote.voteType);
      await choices.onMutate?.(vote);
      return snapshot;
    },
    onSuccess: (votes, vote, ...context) => {
      const { postId } = vote;
      const { upvoteCount, downvoteCount, voteType: myReaction } = votes;
      cache.correctPostVoteInCache(postId, { upvoteCount, downvoteCount, myReaction });
      if (myReaction === null) cache.removePostFromMyUpvotedPosts(postId);
      else void queryClient.invalidateQueries({ queryKey: QueryKey.CommunityMyUpvotedPosts });
      return choices.onSuccess?.(votes, vote, ...context);
    },
    onError: (error, vote, snapshot, context) => {
      if (snapshot) cache.revertPostVoteInCache(snapshot);
      return choices.onError?.(error, vote, snapshot, context);
    },
  });
}

type CommentVote = { commentId: number; voteType: CommunityVoteType };

export function useCommunityCommentVoteMutation(
  choices: VoteChoices<CommentVote, CommentVoteSnapshot> = {},
) {
  const { communityApi } = useCommunityData();
  const queryClient = useQueryClient();
  const cache = useCommunityVoteCacheAction();
  return useMutation<CommunityVoteResult, Error, CommentVote, CommentVoteSnapshot>({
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
      const snapshot = cache.updateCommentVoteInCache(vote.commentId, vote.voteType);
      await choices.onMutate?.(vote);
      return snapshot;
    },
    onSuccess: (votes, vote, snapshot, context) => {
      const { upvoteCount, voteType: myReaction } = votes;
      cache.correctCommentVoteInCache(vote.commentId, { upvoteCount, myReaction });
      snapshot.resumeLoads();
      return choices.onSuccess?.(votes, vote, snapshot, context);
    },
    onError: (error, vote, snapshot, context) => {
      if (snapshot) cache.revertCommentVoteInCache(snapshot);
      return choices.onError?.(error, vote, snapshot, context);
    },
  });
}
