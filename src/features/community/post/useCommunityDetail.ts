import { useEffect, useEffectEvent, useRef } from 'react';
import type { FlatList } from 'react-native';

import { getErrorType } from '@/core/api';
import type { CommunityCommentRecord, CommunityVoteType } from '@/core/api/records/community';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import {
  useCommunityPostCacheAction,
  useCommunityPostDetailQuery,
  useCommunityPostVoteMutation,
} from '@/features/community/core';
import type { TextField } from '@/ui/components/MirvoTextInput';
import { useLeaveScreen } from '@/ui/hooks/useLeaveScreen';

import { useCommunityDetailComments } from './comments/useCommunityDetailComments';
import { useShowWritten } from './comments/useShowWritten';
import { useCommunityDetailFriendRequest } from './requests/useCommunityDetailFriendRequest';
import { useCommunityDetailVoterList } from './requests/useCommunityDetailVoterList';
import { useAuthorMenu } from './useAuthorMenu';
import { useCommunityDetailReport } from './useCommunityDetailReport';
import { useCommunityDetailShare } from './useCommunityDetailShare';
import { useDeletePostMenu } from './useDeletePostMenu';

export type CommunityDetailTarget = {
  postId: number;
  categoryId: number;
  includeRecommended?: boolean;
};

/** One post on its page: what the server says of it, and all that the user can do there. */
export function useCommunityDetail({
  postId,
  categoryId,
  includeRecommended = true,
}: CommunityDetailTarget) {
  const postDetail = useCommunityPostDetailQuery({
    postId,
    includeRecommended,
    staleTime: 10_000,
    gcTime: 60_000,
    retry: 1,
  });
  const post = postDetail.data;
  const comments = useCommunityDetailComments({ postId });
  const { commentList } = comments;
  const { handleFriendRequest } = useCommunityDetailFriendRequest({ postId, includeRecommended });
  const voterLists = useCommunityDetailVoterList({ postId, handleFriendRequest });
  const { handleReportPost, handleReportComment } = useCommunityDetailReport({ postId });
  const { canSharePost, handleSharePost } = useCommunityDetailShare({ postId, categoryId });
  const { openMenu: openDeleteMenu, handleDelete } = useDeletePostMenu(postId);
  const openAuthorMenu = useAuthorMenu();
  const posts = useCommunityPostCacheAction();
  const { mutate: votePost } = useCommunityPostVoteMutation();
  const leave = useLeaveScreen();

  // What kept the post away, such as a test that wasn't taken yet, has kept its comments away too.
  const retryComments = useEffectEvent(() => {
    if (commentList.query.isLoadingError) void commentList.query.refetch();
  });
  useEffect(() => {
    if (postDetail.isSuccess) retryComments();
  }, [postDetail.isSuccess]);

  const flatListRef = useRef<FlatList<CommunityCommentRecord>>(null);
  const inputRef = useRef<TextField>(null);
  const { answeredCommentIds, prepareToShow, keepWrittenInSight, leaveWritten } = useShowWritten({
    postId,
    commentList,
    listRef: flatListRef,
  });

  /** Its author has been hidden. */
  const removePost = async () => {
    posts.invalidateOtherPosts(postId);
    await posts.invalidateAllPostLists();
    leave();
  };

  /** A post that is gone by now shows that itself. */
  const reloadComments = () =>
    commentList.handleRefetch().catch((error: unknown) => {
      if (getErrorType(error) !== 'not_found_error') throw error;
    });

  const openPostMoreMenu = () => {
    if (!post) return;
    if (post.isMine) return openDeleteMenu();
    openAuthorMenu({
      profileId: post.profileId,
      nickname: post.author.nickname,
      onReport: handleReportPost,
      removeFromScreens: removePost,
    });
  };

  const openCommentMoreMenu = ({ id, profileId, nickname }: CommunityCommentRecord) =>
    openAuthorMenu({
      profileId,
      nickname,
      onReport: () => handleReportComment(id),
      removeFromScreens: async () => {
        if (profileId === post?.profileId) return removePost();
        posts.invalidateOtherPosts(postId);
        await posts.invalidateAllPostLists();
        await posts.invalidateCommentReplies(postId);
        await posts.invalidatePostDetail(postId);
        await reloadComments();
      },
    });

  const handleCreateComment = async (content: string, parentId?: number) => {
    const showWritten = prepareToShow(content, parentId);
    await comments.handleCreateComment(content, parentId);
    void showWritten();
  };

  return {
    categoryId,
    postId,
    postDetail,
    ...comments,
    handleCreateComment,
    answeredCommentIds,
    keepWrittenInSight,
    leaveWritten,
    ...voterLists,
    /** Ends when both have, and never fails. */
    handleRefetch: () => Promise.allSettled([postDetail.refetch(), commentList.handleRefetch()]),
    flatListRef,
    scrollToTop: () => {
      leaveWritten();
      flatListRef.current?.scrollToOffset({ offset: 0, animated: true });
    },
    inputRef,
    focusInput: () => inputRef.current?.focus(),
    handleBack: safeRouter.back,
    handleDelete,
    openPostMoreMenu,
    openCommentMoreMenu,
    /** Opens another post above this one. */
    handlePostPress: (otherPostId: number) =>
      safeRouter.push({
        pathname: ScreenName.CommunityDetailScreen,
        params: { postId: otherPostId, categoryId },
      }),
    handlePostVote: (voteType: CommunityVoteType) => votePost({ postId, voteType }),
    handleFriendRequest,
    handleReportPost,
    handleReportComment,
    canSharePost,
    handleSharePost,
  };
}
