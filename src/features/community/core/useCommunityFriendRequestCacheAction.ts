import { useQueryClient, type QueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { CommunityPostRecord, CommunityVoterRecord } from '@/core/api/records/community';

import { patchCommentList, patchReplies } from './cachedComments';
import { patchCachedItems } from './cachedPages';

/** Somebody on a post's page who was asked to be friends. */
type FriendRequestTarget = { postId: number; profileId: number; nickname: string };

type CommentTarget = FriendRequestTarget & {
  /** The comment, or the comment whose voter was asked. */
  commentId?: number;
};

type Person = { profileId: number; nickname: string; canSendLike: boolean };

/** Who has a new nickname since is somebody else to the readers: the board is anonymous. */
const closeRequestsTo =
  ({ profileId, nickname }: FriendRequestTarget) =>
  <Item extends Person>(person: Item): Item =>
    person.profileId === profileId && person.nickname === nickname
      ? { ...person, canSendLike: false }
      : person;

/** Nobody can be asked twice, wherever on the page they appear. */
export const createFriendRequestCacheActions = (queryClient: QueryClient) => ({
  updatePostAuthorCanSendLikeInCache({ postId, profileId, nickname }: FriendRequestTarget) {
    queryClient.setQueryData<CommunityPostRecord>(
      createQueryKey('CommunityPostDetail', { postId }),
      (post) =>
        post?.profileId === profileId && post.author.nickname === nickname
          ? { ...post, canSendLike: false }
          : post,
    );
  },

  updateCommentCanSendLikeInCache(target: FriendRequestTarget) {
    const { postId } = target;
    patchCommentList(queryClient, { postId }, closeRequestsTo(target));
    patchReplies(queryClient, { postId }, closeRequestsTo(target));
  },

  updateVoterCanSendLikeInCache({ commentId, ...target }: CommentTarget) {
    const { postId } = target;
    const closeRequests = (voters: CommunityVoterRecord[]) => voters.map(closeRequestsTo(target));
    patchCachedItems(queryClient, createQueryKey('CommunityPostVoters', { postId }), closeRequests);
    if (commentId === undefined) return;
    patchCachedItems(
      queryClient,
      createQueryKey('CommunityCommentVoters', { postId, commentId }),
      closeRequests,
    );
  },
});

export const useCommunityFriendRequestCacheAction = () =>
  createFriendRequestCacheActions(useQueryClient());
