import Fuse, { type FuseResult, type IFuseOptions } from 'fuse.js';

import type { KeywordCategory } from '@/core/api/records/resource';
import { createHighlightedTextFromMatches } from '@/ui/components/createHighlightedTextFromMatches';

import { flattenCategoryMetadata, type KeywordRow } from './keywordCatalogue';

type KeywordHit = KeywordRow & {
  highlightTextList: { char: string; isMatched: boolean }[];
};

export type KeywordHitGroup = {
  mainCategory: string;
  subCategory: string;
  keywords: KeywordHit[];
};

const options: IFuseOptions<KeywordRow> = {
  keys: ['keyword'],
  includeScore: true,
  includeMatches: true,
  findAllMatches: true,
  ignoreLocation: true,
  // One wrong letter in three. Words are so short that more tolerance would make hits of nearly all.
  threshold: 0.4,
};

const highlight = ({ item, matches }: FuseResult<KeywordRow>) => {
  const text = createHighlightedTextFromMatches({ text: item.keyword, matches });
  return typeof text === 'string' ? [...text].map((char) => ({ char, isMatched: false })) : text;
};

/** Puts hits of one subcategory together; the best hit leads its group, and the best group the list. */
function transformData(hits: readonly FuseResult<KeywordRow>[]): KeywordHitGroup[] {
  const groups = new Map<string, KeywordHitGroup>();
  for (const hit of hits) {
    const { mainCategory, subCategory } = hit.item;
    const key = `${mainCategory}|${subCategory}`;
    const group = groups.get(key) ?? { mainCategory, subCategory, keywords: [] };
    group.keywords.push({ ...hit.item, highlightTextList: highlight(hit) });
    groups.set(key, group);
  }
  return [...groups.values()];
}

/** Finds the catalogue's words that are like the typed one. */
export function useInterestFuseSearch({
  resource,
  searchKeyword,
}: {
  resource: readonly KeywordCategory[];
  searchKeyword: string;
}) {
  const fuse = new Fuse(flattenCategoryMetadata(resource), options);
  const hits = searchKeyword === '' ? [] : fuse.search(searchKeyword);
  return {
    data: transformData(hits),
    searchResultKeywords: hits.map(({ item }) => item.keyword),
  };
}
