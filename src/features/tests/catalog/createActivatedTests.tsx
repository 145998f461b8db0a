import type { PersonalityTestEntry } from '@/core/session';
import type { PersonalityTestListEntry } from '@/ui/components/PersonalityTestListItem';
import { getMbti } from '@/ui/components/getMbti';

import { getQnaTestItem } from './qnaTestList';

const MBTI_ID = 999;

type Results = {
  isJapan: boolean;
  /** Lower case. */
  mbti?: string;
  /** Results that the profile shows. */
  details: readonly PersonalityTestEntry[];
};

/** The rows of the user's results: the MBTI type, then what else the profile shows. */
export function createActivatedTests({
  isJapan,
  mbti = '',
  details,
}: Results): PersonalityTestListEntry[] {
  const mbtiTest = { id: MBTI_ID, categoryType: 'mbti', title: mbti.toUpperCase() };
  const results = details.map(({ personalityTestId, categoryType, title }) => ({
    id: personalityTestId,
    categoryType,
    title,
  }));
  return [mbtiTest, ...results].flatMap((result) => {
    const item = getQnaTestItem(result.categoryType);
    if (!item) return [];
    return {
      ...result,
      categoryTitle: item.getCategoryName(isJapan),
      backgroundColor: item.cardItemBgColor,
      icon: (size: number) =>
        item.simpleIcon?.({ width: size, height: size }) ?? getMbti(mbti, size)?.smallIcon?.(),
    };
  });
}
