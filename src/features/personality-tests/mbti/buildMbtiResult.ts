import type { ProfileResource } from '@/core/api/records/resource';

/** The order within a grade of the compatibility grid. */
export const mbtiOrder = [
  'enfj',
  'enfp',
  'entj',
  'entp',
  'esfj',
  'esfp',
  'estj',
  'estp',
  'infj',
  'infp',
  'intj',
  'intp',
  'isfj',
  'isfp',
  'istj',
  'istp',
] as const;

/** The grades of compatibility, best first; their titles are the same in both markets. */
export const chemistryListStyles = {
  good: { backgroundColor: 'rgba(5, 186, 93, 0.10)', color: '#05BA5D', title: 'GOOD' },
  soso: { backgroundColor: 'rgba(255, 197, 48, 0.10)', color: '#FFC530', title: 'SOSO' },
  bad: { backgroundColor: 'rgba(250, 108, 108, 0.10)', color: '#EF3F3F', title: 'BAD' },
} as const;

export type ChemistryGrade = keyof typeof chemistryListStyles;

export type MbtiChemistryItem = {
  /** The other type in lower case. */
  matchCode: string;
  title: string;
  /** Tells the grade. */
  backgroundColor: string;
};

export type MbtiResult = {
  mbti: string;
  title: string;
  features: string[];
  descriptionTitle: string;
  descriptions: string[];
  imageUrl: string;
  mbtiItems: MbtiChemistryItem[];
};

const grades = Object.keys(chemistryListStyles) as ChemistryGrade[];

const splitWords = (text = '') => text.split(',').map((word) => word.trim());

const splitParagraphs = (text = '') => text.split('\n\n').filter((part) => part.trim() !== '');

/** What the result page of a type tells; nothing when the resource doesn't know the type. */
export function buildMbtiResult(
  resource: ProfileResource | undefined,
  mbti: string | undefined,
): MbtiResult | undefined {
  if (!resource || !mbti) return undefined;
  const detail = Object.values(resource.personalityTestDetail ?? {}).find(
    ({ name }) => name === `mbti_${mbti}`,
  );
  if (!detail) return undefined;

  const [descriptionTitle = '', ...descriptions] = splitParagraphs(detail.description);
  const mbtiItems = grades.flatMap((grade) => {
    const types = splitWords(detail[grade]).map((type) => type.toLowerCase());
    return mbtiOrder
      .filter((type) => types.includes(type))
      .map((type) => ({
        matchCode: type,
        title: type.toUpperCase(),
        backgroundColor: chemistryListStyles[grade].backgroundColor,
      }));
  });

  return {
    mbti,
    title: detail.title,
    features: splitWords(detail.subtitle).filter(Boolean),
    descriptionTitle,
    descriptions,
    imageUrl: detail.imagePath,
    mbtiItems,
  };
}
