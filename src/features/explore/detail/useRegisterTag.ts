import { useTranslation } from 'react-i18next';

import { useMyProfile } from '@/core/session';
import { getEditTagCategoryMap } from '@/features/profile-edit/flow/tagCategories';
import { useEditNavigationFlow } from '@/features/profile-edit/flow/useEditNavigationFlow';
import { useBottomSheet } from '@/ui/sheets';

import type { ExploreTagDetailParams } from './exploreTagDetailParams';
import { isCategoryFull } from './isCategoryFull';
import type { useExploreTagReviewAction } from './useExploreTagReviewAction';
import type { useExploreTagState } from './useExploreTagState';

type TagToRegister = Pick<ReturnType<typeof useExploreTagState>, 'editPropertyKey' | 'rawMyTags'> &
  Pick<ReturnType<typeof useExploreTagReviewAction>, 'handleRegisterTag'> & {
    routeParams: ExploreTagDetailParams;
  };

/** Adds the tag to the user's own profile, or sends the user to make room for it. */
export function useRegisterTag({
  routeParams: { category, name },
  editPropertyKey,
  rawMyTags,
  handleRegisterTag,
}: TagToRegister) {
  const { t } = useTranslation();
  const { open: openSheet } = useBottomSheet();
  const { data: me } = useMyProfile();
  const { navigateToNextStepOrFinish: openEditor } = useEditNavigationFlow({
    navigationFlow: [category],
    stackCount: 1,
  });

  return function registerTag() {
    const secondaryButton = { label: t('취소.t'), onPress: () => true };
    const isFull = isCategoryFull({
      name,
      myTags: rawMyTags,
      limit: getEditTagCategoryMap()[category].limit,
      desiredRelationships: me?.meta?.resource.datingStyle?.desiredRelationship ?? [],
    });
    if (isFull) {
      openSheet({
        title: t('등록 개수를 초과했어요.t'),
        description: t('새로 등록하려면 프로필에서 수정해주세요.t'),
        primaryButton: {
          label: t('프로필 수정하기.t'),
          onPress: () => {
            openEditor();
            return true;
          },
        },
        secondaryButton,
      });
      return;
    }
    openSheet({
      title: t('내 프로필에 등록할까요?.t'),
      primaryButton: {
        label: t('등록하기.t'),
        onPress: async () => {
          await handleRegisterTag({ propertyKey: editPropertyKey, name });
          return true;
        },
      },
      secondaryButton,
    });
  };
}
