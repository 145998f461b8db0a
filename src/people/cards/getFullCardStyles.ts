import { Dimensions } from 'react-native';

import { USER_PROFILE_IMAGE_ASPECT_RATIO } from './personCardSizes';

type CardSpace = { paddingHorizontal: number; gap: number };

/** Measures of a list of full cards; `fullHeight` is the way from one card to the next. */
export function getFullCardStyles({ paddingHorizontal, gap }: CardSpace) {
  const width = Dimensions.get('window').width - 2 * paddingHorizontal;
  const height = width / USER_PROFILE_IMAGE_ASPECT_RATIO;
  return { width, height, fullHeight: height + gap, borderRadius: 12, paddingHorizontal, gap };
}
