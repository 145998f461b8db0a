import { Dimensions } from 'react-native';

import { USER_PROFILE_IMAGE_ASPECT_RATIO } from '@/people/cards/personCardSizes';

/** Measures of small cards in two columns. */
export function getSimpleCardStyles({
  paddingHorizontal,
  gap,
}: {
  paddingHorizontal: number;
  gap: number;
}) {
  const width = (Dimensions.get('window').width - gap - 2 * paddingHorizontal) / 2;
  const height = width / USER_PROFILE_IMAGE_ASPECT_RATIO;
  return { width, height, borderRadius: 12, paddingHorizontal, gap };
}
