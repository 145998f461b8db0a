import type { PersonalityTestEntry } from '@/core/session';
import type { PersonalityTestListEntry } from '@/ui/components/PersonalityTestListItem';
import { getMbti } from '@/ui/components/getMbti';
import { getQnaTestItem } from '@/people/personality-tests/qnaTestList';

const MBTI_ID = 999;

type Results = {
  isJapan: boolean;
  /** Lower case. */
  mbti?: string;
  /** Results that the profile shows. */
  details: readonly PersonalityTestEntry[];
};

/** The row of the MBTI type, which has no icon of its own: that of the type stands in its place. */
export const createMbtiEntry = (
  mbti: string | undefined,
  isJapan: boolean,
): PersonalityTestListEntry => ({
  ...createResultEntry(
    { personalityTestId: MBTI_ID, categoryType: 'mbti', title: mbti?.toUpperCase() ?? '' },
    isJapan,
  ),
  icon: (size) => getMbti(mbti, size)?.smallIcon?.(),
});

export function createResultEntry(
  {
    personalityTestId,
    categoryType,
    title,
  }: Pick<PersonalityTestEntry, 'personalityTestId' | 'categoryType' | 'title'>,
  isJapan: boolean,
): PersonalityTestListEntry {
  const item = getQnaTestItem(categoryType);
  return {
    id: personalityTestId,
    categoryType,
    title,
    categoryTitle: item?.getCategoryName(isJapan) ?? '',
    backgroundColor: item?.cardItemBgColor,
    icon: (size) => item?.simpleIcon?.({ width: size, height: size }),
  };
}

/** The rows of the user's results: the MBTI type, then what else the profile shows. */
export const createActivatedTests = ({
  isJapan,
  mbti,
  details,
}: Results): PersonalityTestListEntry[] => [
  createMbtiEntry(mbti, isJapan),
  ...details
    .filter(({ categoryType }) => getQnaTestItem(categoryType))
    .map((detail) => createResultEntry(detail, isJapan)),
];
