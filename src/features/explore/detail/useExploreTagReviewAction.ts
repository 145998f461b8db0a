import { useTranslation } from 'react-i18next';

import type { TagReview } from '@/core/api/records/match';
import { useProfileMutation } from '@/core/profile/useProfileMutation';
import { useTagNotification } from '@/ui/overlays';

import { useCreateTagReviewMutation, useDeleteTagReviewMutation } from './tagReviewMutations';
import { useExploreMatchTagCardList } from './useExploreMatchTagCardList';
import type { useExploreTagState } from './useExploreTagState';

type TagId = { tagId: number };

type Outcome = { succeeded: string; failed: string };

/** What the user does with a tag. Each ends in a toast and tells whether it succeeded. */
export function useExploreTagReviewAction({ tagId: shownTagId }: TagId) {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();
  const { handleRefetch } = useExploreMatchTagCardList({ tagId: shownTagId });
  const { mutateAsync: postReview } = useCreateTagReviewMutation();
  const { mutateAsync: deleteReview } = useDeleteTagReviewMutation();
  const { updateProfile } = useProfileMutation();

  const attempt = async (
    work: () => Promise<unknown>,
    { succeeded, failed }: Outcome,
  ): Promise<boolean> => {
    try {
      await work();
      openToast({ type: 'positive', message: succeeded });
      return true;
    } catch {
      openToast({ type: 'negative', message: failed });
      return false;
    }
  };

  const handleCreateTagReview = ({
    mode,
    ...review
  }: TagId & TagReview & { mode: 'new' | 'edit' }) => {
    const actionMessage = mode === 'new' ? t('등록.t') : t('수정.t');
    const save = async () => {
      await postReview(review);
      await handleRefetch();
    };
    return attempt(save, {
      succeeded: t('리뷰가 {{actionMessage}}되었어요.t', { actionMessage }),
      failed: t('리뷰 {{actionMessage}}에 실패했어요.t', { actionMessage }),
    });
  };

  const handleDeleteTagReview = ({ tagId }: TagId) => {
    const remove = async () => {
      await deleteReview({ tagId });
      await handleRefetch();
    };
    return attempt(remove, {
      succeeded: t('리뷰가 삭제되었어요.t'),
      failed: t('리뷰 삭제에 실패했어요.t'),
    });
  };

  const handleRegisterTag = ({
    propertyKey,
    name,
  }: {
    propertyKey: ReturnType<typeof useExploreTagState>['editPropertyKey'];
    name: string;
  }) => {
    if (propertyKey === 'mbti') return Promise.resolve();
    const register = () =>
      updateProfile.mutateAsync((profile) => {
        const tags = profile?.property[propertyKey] ?? [];
        return { property: { [propertyKey]: tags.includes(name) ? tags : [...tags, name] } };
      });
    return attempt(register, {
      succeeded: t('내 프로필에 등록되었어요.t'),
      failed: t('내 프로필에 등록에 실패했어요.t'),
    });
  };

  return { handleCreateTagReview, handleDeleteTagReview, handleRegisterTag };
}
