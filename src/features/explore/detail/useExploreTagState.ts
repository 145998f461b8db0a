import { useMyProfile } from '@/core/session';
import { getEditTagCategoryMap } from '@/features/profile-edit/flow/tagCategories';

import type { ExploreTagDetailParams } from './exploreTagDetailParams';

const noTags: string[] = [];

/** How the user stands to a tag. Personality types come from a test: they are nobody's to add or rate. */
export function useExploreTagState({
  routeParams: { category, name },
  myReviewRating,
}: {
  routeParams: ExploreTagDetailParams;
  /** 0 for none. */
  myReviewRating: number;
}) {
  const { data: me } = useMyProfile();
  const { propertyKey: editPropertyKey } = getEditTagCategoryMap()[category];
  const rawMyTags =
    editPropertyKey === 'mbti' ? noTags : (me?.data.profile.property[editPropertyKey] ?? noTags);
  return {
    editPropertyKey,
    isMbti: editPropertyKey === 'mbti',
    rawMyTags,
    isMyTag: rawMyTags.includes(name),
    hasReviewed: myReviewRating !== 0,
  };
}
