import { wrapPayload } from '@/core/navigation/routeParams';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

import { getEditTagCategoryMap, type TagCategory } from './tagCategories';

type NavigationFlow = {
  /** The categories whose editors are still to come. */
  navigationFlow?: readonly TagCategory[];
  /** How many screens the whole flow opens. */
  stackCount?: number;
};

/** What an editor of tags is opened with. */
export type EditNavigationParams<Category extends TagCategory = TagCategory> = NavigationFlow & {
  key: Category;
  limit: number;
};

const screensWithPayload: readonly string[] = [
  ScreenName.TagEditScreen,
  ScreenName.InterestEditScreen,
];

/** A chain of tag editors, which ends on the screen that started it. */
export function useEditNavigationFlow({ navigationFlow, stackCount }: NavigationFlow) {
  const isFlowMode = navigationFlow !== undefined && stackCount !== undefined;
  const [key, ...rest] = navigationFlow ?? [];

  const navigateToNextStepOrFinish = () => {
    if (!isFlowMode) return safeRouter.back();
    if (!key) return safeRouter.dismiss(stackCount);
    const { screenName, limit } = getEditTagCategoryMap()[key];
    const params: EditNavigationParams = { key, limit, navigationFlow: rest, stackCount };
    safeRouter.push({
      pathname: screenName,
      params: screensWithPayload.includes(screenName) ? wrapPayload(params) : params,
    });
  };

  return {
    isFlowMode,
    hasNextStepInFlow: isFlowMode && key !== undefined,
    navigateToNextStepOrFinish,
  };
}
