import { useRef } from 'react';

import type { ExploreTagItem } from '@/core/api/records/tag';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useMyProfile } from '@/core/session';
import { getEditTagCategoryMap } from '@/features/profile-edit/flow/tagCategories';
import { useEditNavigationFlow } from '@/features/profile-edit/flow/useEditNavigationFlow';

import { encodeParentheses } from './parentheses';

/** Who has none of these could not be found by others. */
const requiredCategories = ['datingStyle', 'interest', 'lifestyle'] as const;

const DOUBLE_TAP_MS = 300;

/** The ways out of the explore tab: to a tag, or to the editors of the tags that the user still lacks. */
export function useExploreNavigation() {
  const { data: me } = useMyProfile();
  const categories = getEditTagCategoryMap();
  const missing = requiredCategories.filter(
    (category) => !me?.data.profile.property[categories[category].propertyKey]?.length,
  );
  const { navigateToNextStepOrFinish } = useEditNavigationFlow({
    navigationFlow: missing,
    stackCount: missing.length,
  });
  const isOpening = useRef(false);

  const navigateToProfileSetup = () => {
    if (isOpening.current) return;
    isOpening.current = true;
    setTimeout(() => {
      isOpening.current = false;
    }, DOUBLE_TAP_MS);
    navigateToNextStepOrFinish();
  };

  const navigateToExploreTagDetail = ({
    tagId,
    category,
    emoji,
    name,
  }: Pick<ExploreTagItem, 'tagId' | 'category' | 'emoji' | 'name'>) =>
    safeRouter.navigate({
      pathname: ScreenName.ExploreTagDetailScreen,
      params: { tagId, category, emoji, name: encodeParentheses(name) },
    });

  return {
    isProfileSetupComplete: missing.length === 0,
    navigateToProfileSetup,
    navigateToExploreTagDetail,
  };
}
