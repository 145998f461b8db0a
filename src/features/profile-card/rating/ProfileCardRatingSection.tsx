import type { StyleProp, ViewStyle } from 'react-native';

import { ProfileCardManRatingSection } from './ProfileCardManRatingSection';
import { ProfileCardStarRatingSection } from './ProfileCardStarRatingSection';
import type { ProfileCardRating } from './useProfileCardRating';

export type RatingSectionProps = {
  ratingLogic: ProfileCardRating;
  /** Whether the person can still be rated; a given rating shows in any case. */
  isShowRatingSection: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Lets the viewer rate the person, or shows how they did: women with stars, others with thumbs. */
export const ProfileCardRatingSection = (props: RatingSectionProps) =>
  props.ratingLogic.myGender === 'F' ? (
    <ProfileCardStarRatingSection {...props} />
  ) : (
    <ProfileCardManRatingSection {...props} />
  );
