import { useState } from 'react';

import type { CommunityRegionGroup } from '@/core/api/records/community';

import { formatRegionLabel } from './regionNames';
import {
  isSameSelection,
  toggleGroup,
  toggleRegion,
  toggleSingleRegion,
  type Selection,
  type SelectionMode,
} from './regionSelection';

export type RegionChip = { code: string; name: string; isGroup: boolean };

type SelectionOptions = {
  regionGroups: readonly CommunityRegionGroup[];
  mode: SelectionMode;
  initialCodes: Selection;
};

/** Codes that the server no longer knows stay chosen, but nothing shows them. */
function listChips(groups: readonly CommunityRegionGroup[], selection: Selection): RegionChip[] {
  const chips = new Map<string, RegionChip>(
    groups.flatMap(({ code, name, regions }) => [
      [code, { code, name, isGroup: true }] as const,
      ...regions.map(
        (region) =>
          [
            region.code,
            { code: region.code, name: formatRegionLabel(region.name), isGroup: false },
          ] as const,
      ),
    ]),
  );
  return selection.flatMap((code) => chips.get(code) ?? []);
}

export function useCommunityRegionSelection({
  regionGroups,
  mode,
  initialCodes,
}: SelectionOptions) {
  const [selectedCodes, setSelectedCodes] = useState(initialCodes);
  const isGroupSelected = (groupCode: string) => selectedCodes.includes(groupCode);

  return {
    selectedCodes,
    selectedChips: listChips(regionGroups, selectedCodes),
    isChanged: !isSameSelection(selectedCodes, initialCodes),
    isGroupSelected,
    isRegionSelected: (groupCode: string, regionCode: string) =>
      isGroupSelected(groupCode) || selectedCodes.includes(regionCode),
    groupCodesWithSelection: new Set(
      regionGroups
        .filter((group) =>
          [group, ...group.regions].some(({ code }) => selectedCodes.includes(code)),
        )
        .map(({ code }) => code),
    ),
    toggleGroup: (group: CommunityRegionGroup) => {
      if (mode === 'multiple') setSelectedCodes((codes) => toggleGroup(codes, group));
    },
    toggleRegion: (group: CommunityRegionGroup, regionCode: string) =>
      setSelectedCodes((codes) =>
        mode === 'single'
          ? toggleSingleRegion(codes, regionCode)
          : toggleRegion(codes, group, regionCode),
      ),
    removeCode: (code: string) =>
      setSelectedCodes((codes) => codes.filter((selected) => selected !== code)),
    reset: () => setSelectedCodes([]),
  };
}

export type CommunityRegionSelection = ReturnType<typeof useCommunityRegionSelection>;
