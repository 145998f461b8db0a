import type { TagCategory } from '@/core/api/records/tag';
import { translate } from '@/core/i18n';
import { getEditTagCategoryMap } from '@/features/profile-edit/flow/tagCategories';

/** A way to narrow the tags down: not at all, to the user's own ones, or to one family. */
export type ExploreCategoryId = 'all' | 'my' | TagCategory;

type ExploreCategory = { id: ExploreCategoryId; name: string };

/** Made anew at each call, so that the names are in the language of that moment. */
export function getExploreCategoryList(): ExploreCategory[] {
  const { mbti, datingStyle, interest, avoid, lifestyle } = getEditTagCategoryMap();
  return [
    { id: 'all', name: translate('전체.t') },
    { id: 'my', name: translate('내 태그.t') },
    { id: 'mbti', name: mbti.name },
    { id: 'datingStyle', name: datingStyle.name },
    { id: 'interest', name: interest.name },
    { id: 'avoid', name: avoid.name },
    { id: 'lifestyle', name: lifestyle.name },
  ];
}
