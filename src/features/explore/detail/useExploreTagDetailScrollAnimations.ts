import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { getEditTagCategoryMap } from '@/features/profile-edit/flow/tagCategories';

import type { ExploreTagDetailParams } from './exploreTagDetailParams';

type ScrolledHeader = {
  triggerPoint: number;
  /** Height of what stands between the tag and the number of its people. */
  offset: number;
  routeParams: ExploreTagDetailParams;
};

/** The one value from which both headers follow the list, frame by frame. */
export function useExploreTagDetailScrollAnimations({
  triggerPoint,
  offset,
  routeParams,
}: ScrolledHeader) {
  const scrollY = useSharedValue(0);
  return {
    scrollY,
    triggerPoint,
    calculateTriggerPoint: triggerPoint + offset,
    categoryBgColor: getEditTagCategoryMap()[routeParams.category].backgroundColor,
    updateScrollAnimations: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      scrollY.set(nativeEvent.contentOffset.y),
  };
}
