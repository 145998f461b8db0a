import type { DatingStyleResource } from '@/core/api/records/resource';

/** What both people have in common comes first. */
export function sortKeywordsByMatch(
  keywords: readonly string[],
  myKeywords: readonly string[],
): string[] {
  const isShared = (keyword: string) => myKeywords.includes(keyword);
  return [...keywords.filter(isShared), ...keywords.filter((keyword) => !isShared(keyword))];
}

type DatingStyles = DatingStyleResource & {
  datingStyle: readonly string[];
  myDatingStyle: readonly string[];
};

/** The wanted relationship before ways of dating. Words that the server no longer lists are left out. */
export function sortDatingStyleKeywords({
  datingStyle,
  myDatingStyle,
  desiredRelationship,
  dateStyle,
}: DatingStyles): string[] {
  const listed = [desiredRelationship, dateStyle].flatMap((list) =>
    datingStyle.filter((keyword) => list.includes(keyword)),
  );
  return sortKeywordsByMatch(listed, myDatingStyle);
}
