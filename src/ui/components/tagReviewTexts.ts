import { translate, type TextKey } from '@/core/i18n';

type ReviewTexts = { prompt: TextKey; ratings: readonly TextKey[] };

const importance: ReviewTexts = {
  prompt: '나에게 중요한가요?.t',
  ratings: [
    '별로 안 중요해요.t',
    '보통이예요.t',
    '중요한 편이예요.t',
    '꽤 중요해요.t',
    '정말 중요해요.t',
  ],
};

const reviewTexts: Partial<Record<string, ReviewTexts>> = {
  datingStyle: importance,
  lifestyle: importance,
  interest: {
    prompt: '얼마나 좋아하나요?.t',
    ratings: [
      '약간 관심있어요.t',
      '관심있어요.t',
      '좋아해요.t',
      '꽤 좋아해요.t',
      '정말 좋아해요.t',
    ],
  },
  avoid: {
    prompt: '얼마나 싫어하나요?.t',
    ratings: [
      '약간 피하고싶어요.t',
      '피하고싶어요.t',
      '싫어해요.t',
      '꽤 싫어해요.t',
      '정말 싫어해요.t',
    ],
  },
};

type Review = { rating: number; category: string };

/** What stands under the stars: a question until one has been chosen, then what they say. */
export const getTagReviewKey = ({ rating, category }: Review): TextKey | undefined =>
  rating === 0 ? reviewTexts[category]?.prompt : reviewTexts[category]?.ratings[rating - 1];

/** What 1 to 5 stars say about a tag; empty for any other rating or category. */
export function getTagReviewRatingText({ rating, category }: Review): string {
  const key = reviewTexts[category]?.ratings[rating - 1];
  return key ? translate(key) : '';
}
