import { StarRatingSelector } from '@/ui/components/StarRatingSelector';
import type { StarRatingSelectorProps } from '@/ui/components/StarRatingSelector';

const scores = [20, 40, 60, 80, 100];

/** How women rate. */
export const RatingCardStarRatingSelector = (
  props: Omit<StarRatingSelectorProps, 'ratingValues'>,
) => <StarRatingSelector {...props} ratingValues={scores} />;
