import type { KeywordCategory } from '@/core/api/records/resource';

/** Splits a text that lists its words with commas. */
export const words = (text: string) => text.split(',').map((word) => word.trim());

export const category = (
  mainCategory: string,
  subCategory: string,
  keywords: string,
): KeywordCategory => ({ mainCategory, subCategory, keywords: words(keywords) });
