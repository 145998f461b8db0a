import { useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { failureWords, getErrorType } from '@/core/api';
import type { CommunityPostCreation } from '@/core/api/records/community';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useWhenInFront } from '@/ui/hooks/useWhenInFront';
import { useTagNotification } from '@/ui/overlays';

import { useCreateCommunityPostMutation, useDeleteCommunityPostMutation } from '../core';
import { isCommunityToastHandledError } from '../core/isCommunityToastHandledError';

/** Sends a post and shows it. A refused one stays as it is, for another try. */
export function useSubmitPost() {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();
  const whenInFront = useWhenInFront();
  const {
    mutateAsync: createPost,
    isPending,
    isSuccess,
  } = useCreateCommunityPostMutation({ meta: failureWords.byCaller });

  const { mutate: deletePost } = useDeleteCommunityPostMutation();
  /** The author has stopped while the post was on its way, and has been told that nothing stays. */
  const isWithdrawn = useRef(false);

  const explainFailure = (error: unknown) => {
    if (isCommunityToastHandledError(error)) return;
    const isTooSoon = getErrorType(error) === 'too_many_request_attempt_error';
    openToast({
      type: 'warn',
      message: isTooSoon
        ? t('단시간내 업로드는 이용정지 사유가 됩니다.t')
        : t('알 수 없는 오류가 발생했어요.t'),
    });
  };

  /** A second press must not make a second post, also before the button shows that it is disabled. */
  const isSent = useRef(false);
  const submit = async (post: CommunityPostCreation) => {
    if (isSent.current) return;
    isSent.current = true;
    try {
      const { id } = await createPost(post);
      if (isWithdrawn.current) {
        deletePost({ postId: id });
        return;
      }
      whenInFront(() =>
        safeRouter.replace({
          pathname: ScreenName.CommunityDetailScreen,
          params: { postId: id, categoryId: post.categoryId },
        }),
      );
      userEvent.log('write_community_post', {}, [UserEventTarget.AMPLITUDE]);
    } catch (error) {
      isSent.current = false;
      if (!isWithdrawn.current) explainFailure(error);
    }
  };

  const withdraw = () => {
    isWithdrawn.current = true;
  };

  return { submit, withdraw, isSubmitted: isPending || isSuccess, isPosted: isSuccess };
}
