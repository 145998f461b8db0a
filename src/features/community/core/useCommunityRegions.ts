import type { CommunityMetadataRecord, CommunityRegionGroup } from '@/core/api/records/community';

import { formatRegionLabel, getRegionNames } from './regions/regionNames';
import { useCommunityMetadataQuery } from './useCommunityMetadataQuery';

const selectRegions = ({ regions }: CommunityMetadataRecord) => regions;
const noGroups: CommunityRegionGroup[] = [];

/** Where people of the board can meet. */
export function useCommunityRegions() {
  const { data: regionGroups } = useCommunityMetadataQuery({ select: selectRegions });
  return {
    regionGroups: regionGroups ?? noGroups,
    /** Nothing while the names are loading; the code itself where the server has none for it. */
    formatRegionName: (code: string): string =>
      regionGroups ? formatRegionLabel(getRegionNames(regionGroups).get(code) ?? code) : '',
  };
}
