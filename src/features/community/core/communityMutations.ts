import { useQueryClient } from '@tanstack/react-query';

import { createQueryKey, getErrorType, QueryKey } from '@/core/api';
import type {
  CommunityCommentCreation,
  CommunityPostCreation,
  CommunityReport,
} from '@/core/api/records/community';
import { recordDeed } from '@/people/deeds/recordDeed';

import { createIsNewOnBoard } from './newOnBoard';
import { useCommunityCommentCacheAction } from './useCommunityCommentCacheAction';
import { useCommunityData } from './useCommunityData';
import { useCommunityMutation, type MutationChoices } from './useCommunityMutation';
import { useCommunityPostCacheAction } from './useCommunityPostCacheAction';

const keepCache = () => undefined;

/** The server may take off the blanks around a text. */
const saysTheSame = (one: string, other: string) => one.trim() === other.trim();

/** For what the user wants to be so, no matter when it was done: also on another device. */
const acceptDone =
  (refusal: 'already_done_error' | 'not_found_error') =>
  (error: unknown): void => {
    if (getErrorType(error) !== refusal) throw error;
  };

export function useCreateCommunityPostMutation(
  choices?: MutationChoices<{ id: number }, CommunityPostCreation>,
) {
  const { communityApi } = useCommunityData();
  const queryClient = useQueryClient();
  const { resetToFirstPageAndInvalidate } = useCommunityPostCacheAction();
  return useCommunityMutation(
    async (post: CommunityPostCreation) => {
      const isNew = createIsNewOnBoard(queryClient);
      const lookUp = async () => {
        const { data: mine } = await communityApi.getMyPostList({});
        for (const { id } of mine.items.filter(
          (one) => saysTheSame(one.title, post.title) && isNew(one),
        )) {
          const detail = await communityApi.getPostDetail({ postId: id });
          if (saysTheSame(detail.data.content, post.content)) return { data: { id } };
        }
        return undefined;
      };
      return (await communityApi.createPost(post, lookUp)).data;
    },
    ({ categoryId }) => {
      void resetToFirstPageAndInvalidate({ categoryId, type: 'default' });
      void queryClient.invalidateQueries({ queryKey: QueryKey.CommunityMyPostList });
    },
    choices,
  );
}

export function useDeleteCommunityPostMutation(
  choices?: MutationChoices<unknown, { postId: number }>,
) {
  const { communityApi } = useCommunityData();
  const { removePostFromCache } = useCommunityPostCacheAction();
  return useCommunityMutation(
    (post: { postId: number }) =>
      communityApi.deletePost(post).catch(acceptDone('not_found_error')),
    ({ postId }) => removePostFromCache(postId),
    choices,
  );
}

export function useCreateCommunityCommentMutation(
  postId: number,
  choices?: MutationChoices<unknown, CommunityCommentCreation>,
) {
  const { communityApi } = useCommunityData();
  const queryClient = useQueryClient();
  const { updateCommentCountInCache } = useCommunityCommentCacheAction();
  return useCommunityMutation(
    (comment: CommunityCommentCreation) => {
      const isNew = createIsNewOnBoard(queryClient);
      return communityApi.createComment({ postId, ...comment }, async () => {
        const { data: mine } = await communityApi.getMyCommentList({});
        const isWritten = mine.items.some(
          (one) => one.postId === postId && saysTheSame(one.content, comment.content) && isNew(one),
        );
        return isWritten ? { data: {} } : undefined;
      });
    },
    ({ parentId: commentId }) => {
      const changedLists = [
        createQueryKey('CommunityCommentList', { postId }),
        ...(commentId === undefined
          ? []
          : [createQueryKey('CommunityCommentReplies', { postId, commentId })]),
        QueryKey.CommunityMyCommentList,
      ];
      changedLists.forEach((queryKey) => void queryClient.invalidateQueries({ queryKey }));
      updateCommentCountInCache(postId, 1);
    },
    choices,
  );
}

/** Takes the comment's id. */
export function useDeleteCommunityCommentMutation(
  postId: number,
  choices?: MutationChoices<unknown, number>,
) {
  const { communityApi } = useCommunityData();
  const { removeCommentFromCache, updateCommentCountInCache } = useCommunityCommentCacheAction();
  return useCommunityMutation(
    (commentId: number) =>
      communityApi.deleteComment({ postId, commentId }).catch(acceptDone('not_found_error')),
    (commentId) => {
      removeCommentFromCache(postId, commentId);
      updateCommentCountInCache(postId, -1);
    },
    choices,
  );
}

/** The server hides everything of that author from then on; the screen loads its lists anew. */
export function useBlockCommunityUserMutation(
  choices?: MutationChoices<unknown, { targetProfileId: number }>,
) {
  const { communityApi } = useCommunityData();
  const queryClient = useQueryClient();
  return useCommunityMutation(
    (author: { targetProfileId: number }) =>
      communityApi.blockProfile(author).catch(acceptDone('already_done_error')),
    ({ targetProfileId: profileId }) => void recordDeed(queryClient, { deed: 'hide', profileId }),
    choices,
  );
}

export function useCommunityReportMutation(choices?: MutationChoices<unknown, CommunityReport>) {
  const { communityApi } = useCommunityData();
  return useCommunityMutation(communityApi.createReport, keepCache, choices);
}

/**
 * The session learns of the new profile from the gateway; so it does of one that an earlier try made
 * without hearing of it.
 */
export function useCreateCommunityUserMutation(choices?: MutationChoices<unknown, void>) {
  const { communityApi } = useCommunityData();
  const queryClient = useQueryClient();
  return useCommunityMutation(
    () => communityApi.createUser().catch(acceptDone('already_done_error')),
    () => void queryClient.invalidateQueries({ queryKey: QueryKey.AuthGateway }),
    choices,
  );
}

export function useUpdateCommunityNicknameMutation(
  choices?: MutationChoices<unknown, { nickname: string }>,
) {
  const { communityApi } = useCommunityData();
  const queryClient = useQueryClient();
  return useCommunityMutation(
    communityApi.updateNickname,
    () => void queryClient.invalidateQueries({ queryKey: QueryKey.CommunityUser }),
    choices,
  );
}

type TagChange = {
  /** A category's name. */
  category: string;
  /** A result, without the type of its test. */
  selectedTag: string;
};

export function useUpdateCommunityPersonalityTagMutation(
  choices?: MutationChoices<unknown, TagChange>,
) {
  const { communityApi } = useCommunityData();
  const queryClient = useQueryClient();
  return useCommunityMutation(
    communityApi.updatePersonalityTag,
    () => void queryClient.invalidateQueries({ queryKey: QueryKey.CommunityUser }),
    choices,
  );
}

/** Yields whose profile it is. The sender can then see the user's own profile too. */
export function useCommunityLikeOpenProfileMutation(
  choices?: MutationChoices<{ profileId: number }, { likeId: number }>,
) {
  const { communityApi } = useCommunityData();
  return useCommunityMutation(
    async (request: { likeId: number }) => (await communityApi.getLikeProfile(request)).data,
    keepCache,
    choices,
  );
}
