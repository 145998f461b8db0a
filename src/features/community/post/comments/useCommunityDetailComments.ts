import { useTranslation } from 'react-i18next';

import { failureWords, getErrorType } from '@/core/api';
import {
  useCommunityCommentListInfiniteQuery,
  useCommunityCommentVoteMutation,
  useCreateCommunityCommentMutation,
  useDeleteCommunityCommentMutation,
} from '@/features/community/core';
import { isCommunityToastHandledError } from '@/features/community/core/isCommunityToastHandledError';
import { useTagNotification } from '@/ui/overlays';

import { useConfirmSheet } from '../useConfirmSheet';
import { useAnswerTargets } from './useAnswerTargets';

const refusalTexts = {
  too_many_request_attempt_error: '단시간내 업로드는 이용정지 사유가 됩니다.t',
  not_found_error: '삭제된 게시글입니다.t',
} as const;

const isExplained = (type: string | undefined): type is keyof typeof refusalTexts =>
  type !== undefined && Object.hasOwn(refusalTexts, type);

/** The comments of a post, whom the next one answers, and what the user can do with them. */
export function useCommunityDetailComments({ postId }: { postId: number }) {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();
  const confirm = useConfirmSheet();
  // Never shown from before: a thread is read to see what is new.
  const commentList = useCommunityCommentListInfiniteQuery({ postId, staleTime: 0, gcTime: 0 });
  const targets = useAnswerTargets();

  const { mutateAsync: createComment } = useCreateCommunityCommentMutation(postId, {
    meta: failureWords.byCaller,
  });
  const { mutate: deleteComment } = useDeleteCommunityCommentMutation(postId, {
    onSuccess: () => openToast({ type: 'positive', message: t('댓글이 삭제되었습니다.t') }),
  });
  const { mutate: voteComment } = useCommunityCommentVoteMutation();

  const handleCreateComment = async (content: string, parentId?: number): Promise<void> => {
    try {
      await createComment({ content, parentId });
    } catch (error) {
      if (!isCommunityToastHandledError(error)) {
        const type = getErrorType(error);
        const text = isExplained(type) ? refusalTexts[type] : '알 수 없는 오류가 발생했어요.t';
        openToast({ type: 'warn', message: t(text) });
      }
      throw error;
    }
    openToast({ type: 'positive', message: t('댓글이 등록되었습니다.t') });
  };

  const handleDeleteComment = (commentId: number) => deleteComment(commentId);

  return {
    commentList,
    ...targets,
    handleCreateComment,
    handleDeleteComment,
    openCommentDeleteConfirm: (commentId: number) =>
      confirm({
        title: t('댓글을 삭제하시겠어요?.t'),
        label: t('삭제하기.t'),
        onConfirm: () => handleDeleteComment(commentId),
      }),
    /** The same vote again takes it back. */
    handleCommentVote: (commentId: number) => voteComment({ commentId, voteType: 'upvote' }),
  };
}
