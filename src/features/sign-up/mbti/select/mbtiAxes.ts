import type { TextKey } from '@/core/i18n';
import {
  calculateMbtiTestResult,
  MBTI_STRONG_VALUE,
  MBTI_WEAK_VALUE,
} from '@/features/personality-tests/mbti/calculateMbtiTestResult';

type MbtiAxis = {
  /** The first letter's clear side, its weak one, then the other letter's weak and clear sides. */
  options: readonly [string, string, string, string];
  leftText: TextKey;
  rightText: TextKey;
};

export const mbtiAxes: readonly MbtiAxis[] = [
  { options: ['E', 'e', 'i', 'I'], leftText: '외향적이에요.t', rightText: '내향적이에요.t' },
  {
    options: ['N', 'n', 's', 'S'],
    leftText: '미래지향적이에요.t',
    rightText: '현실주의적이에요.t',
  },
  { options: ['F', 'f', 't', 'T'], leftText: '감정이 풍부해요.t', rightText: '이성적이에요.t' },
  {
    options: ['P', 'p', 'j', 'J'],
    leftText: '즉흥적이고\n융통성이 있어요.t',
    rightText: '체계적이고\n계획적이에요.t',
  },
];

export const isStrongOption = (option: string) => option === option.toUpperCase();

/** The record that the profile stores of a type that was picked letter by letter. */
export const buildHandPickedMbti = (picks: readonly string[]) =>
  calculateMbtiTestResult(
    picks.map((key) => ({ key, score: isStrongOption(key) ? MBTI_STRONG_VALUE : MBTI_WEAK_VALUE })),
    true,
  );
