import type { TagReview } from '@/core/api/records/match';
import type { TagCategory } from '@/core/api/records/tag';
import { StarRatingLabel } from '@/ui/components/StarRatingLabel';
import { getTagReviewRatingText } from '@/ui/components/tagReviewTexts';

/** What somebody thinks of a tag. */
export const ExploreTagReviewRatingLabel = ({
  rating,
  comment,
  category,
}: TagReview & { category: TagCategory }) => (
  <StarRatingLabel
    rating={rating}
    ratingText={getTagReviewRatingText({ rating, category })}
    comment={comment}
  />
);
