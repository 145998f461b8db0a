import type { CommunityRegionGroup } from '@/core/api/records/community';

/** "중구, 종로구" names one region, which lists and labels show as "중구/종로구". */
export const formatRegionLabel = (name: string): string => name.replace(/,\s*/g, '/');

const namesByList = new WeakMap<CommunityRegionGroup[], Map<string, string>>();

/** The names of groups and regions by code; made once for each answer of the server. */
export function getRegionNames(groups: CommunityRegionGroup[]): Map<string, string> {
  const known = namesByList.get(groups);
  if (known) return known;
  const names = new Map(
    groups.flatMap((group) =>
      [group, ...group.regions].map(({ code, name }) => [code, name] as const),
    ),
  );
  namesByList.set(groups, names);
  return names;
}
