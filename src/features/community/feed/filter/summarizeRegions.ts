import type { CommunityRegionGroup } from '@/core/api/records/community';

/** How many places a filter lets in, and which one it is when there is just one. */
export function summarizeRegions(
  groups: readonly CommunityRegionGroup[],
  codes: readonly string[],
): { count: number; onlyCode?: string } {
  const places = codes.flatMap((code) => {
    const group = groups.find((candidate) => candidate.code === code);
    return group ? group.regions.map((region) => region.code) : [code];
  });
  return places.length === 1 ? { count: 1, onlyCode: places[0] } : { count: places.length };
}
