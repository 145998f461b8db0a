import { ProfileCardManRatingSection } from './ProfileCardManRatingSection';
import { ProfileCardStarRatingSection } from './ProfileCardStarRatingSection';
import type { RatingSectionProps } from './ratingSectionProps';

/** Lets the viewer rate the person, or shows how they did: women with stars, others with thumbs. */
export const ProfileCardRatingSection = (props: RatingSectionProps) =>
  props.ratingLogic.myGender === 'F' ? (
    <ProfileCardStarRatingSection {...props} />
  ) : (
    <ProfileCardManRatingSection {...props} />
  );
