import type { CommunityPostSummary } from '@/core/api/records/community';

import { useCommunityRegions } from '../core/useCommunityRegions';

/** Only posts that propose to meet name a region. */
export function usePostRegionName({
  postType,
  regionCode,
}: Pick<CommunityPostSummary, 'postType' | 'regionCode'>): string | undefined {
  const { formatRegionName } = useCommunityRegions();
  return postType === 'hangout' && regionCode ? formatRegionName(regionCode) : undefined;
}
