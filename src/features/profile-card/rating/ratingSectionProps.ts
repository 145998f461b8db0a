import type { StyleProp, ViewStyle } from 'react-native';

import type { ProfileCardRating } from './useProfileCardRating';

export type RatingSectionProps = {
  ratingLogic: ProfileCardRating;
  /** Whether the person can still be rated; a given rating shows in any case. */
  isShowRatingSection: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};
