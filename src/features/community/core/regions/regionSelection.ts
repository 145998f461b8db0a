import type { CommunityRegionGroup } from '@/core/api/records/community';

export type SelectionMode = 'single' | 'multiple';

/**
 * What is chosen, the newest first. The code of a group stands for all of its regions, which are then
 * not in the list themselves.
 */
export type Selection = readonly string[];

const codesOf = (group: CommunityRegionGroup) => group.regions.map(({ code }) => code);
const without = (selection: Selection, codes: readonly string[]) =>
  selection.filter((code) => !codes.includes(code));

export const toggleGroup = (selection: Selection, group: CommunityRegionGroup): Selection =>
  selection.includes(group.code)
    ? without(selection, [group.code])
    : [group.code, ...without(selection, codesOf(group))];

export const toggleSingleRegion = (selection: Selection, regionCode: string): Selection =>
  selection.includes(regionCode) ? [] : [regionCode];

export function toggleRegion(
  selection: Selection,
  group: CommunityRegionGroup,
  regionCode: string,
): Selection {
  const regions = codesOf(group);
  if (selection.includes(group.code)) {
    return [...without(regions, [regionCode]), ...without(selection, [group.code])];
  }
  if (selection.includes(regionCode)) return without(selection, [regionCode]);
  const extended = [regionCode, ...selection];
  const isWhole = regions.every((code) => extended.includes(code));
  return isWhole ? [group.code, ...without(extended, regions)] : extended;
}

/** The order, which only tells what came first, doesn't count. */
export const isSameSelection = (one: Selection, other: Selection): boolean =>
  one.length === other.length && one.every((code) => other.includes(code));
