import type { KeywordCategory } from '@/core/api/records/resource';

export type KeywordRow = { mainCategory: string; subCategory: string; keyword: string };

export type MainCategoryGroup = { mainCategoryName: string; subCategoryList: KeywordCategory[] };

export const flattenCategoryMetadata = (resource: readonly KeywordCategory[]): KeywordRow[] =>
  resource.flatMap(({ mainCategory, subCategory, keywords }) =>
    keywords.map((keyword) => ({ mainCategory, subCategory, keyword })),
  );

/** The chosen words that users typed themselves. */
export function findCustomKeywords({
  keywords,
  resource,
}: {
  keywords: readonly string[];
  resource: readonly KeywordCategory[];
}): string[] {
  const known = new Set(resource.flatMap((category) => category.keywords));
  return keywords.filter((keyword) => !known.has(keyword));
}

/** One group for each main category, wherever in the catalogue its parts stand. */
export function groupCategoryByMain(resource: readonly KeywordCategory[]): MainCategoryGroup[] {
  const groups = new Map<string, KeywordCategory[]>();
  for (const category of resource) {
    const group = groups.get(category.mainCategory);
    if (group) group.push(category);
    else groups.set(category.mainCategory, [category]);
  }
  return [...groups].map(([mainCategoryName, subCategoryList]) => ({
    mainCategoryName,
    subCategoryList,
  }));
}
