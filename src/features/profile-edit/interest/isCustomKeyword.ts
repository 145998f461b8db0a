import type { Country } from '@/core/market';

const letters: Record<Country, RegExp> = {
  KR: /^[가-힣]+$/,
  JP: /^[\u3040-\u30ff\u4e00-\u9fff]+$/,
};

/** Whether users of the market may add the word to their profile. */
export const isCustomKeyword = (word: string, country: Country) => letters[country].test(word);
