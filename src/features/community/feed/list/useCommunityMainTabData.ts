import { useCommunityPostListInfiniteQuery } from '../../core';
import type { CommunityHangoutFilter } from '../filter/useCommunityHangoutFilter';

type TabDataOptions = {
  categoryId: number;
  enabled?: boolean;
  filter: CommunityHangoutFilter;
};

/** What region and gender narrow is the search for people to meet, nothing else. */
const toListFilter = ({ isHangoutOnly, regionCodes, gender }: CommunityHangoutFilter) =>
  isHangoutOnly
    ? ({
        postType: 'hangout',
        regionCodes: regionCodes.length > 0 ? regionCodes : undefined,
        gender: gender ?? undefined,
      } as const)
    : {};

/** The three lists of a category's feed. */
export function useCommunityMainTabData({ categoryId, enabled = false, filter }: TabDataOptions) {
  const latest = useCommunityPostListInfiniteQuery({
    categoryId,
    type: 'default',
    enabled,
    ...toListFilter(filter),
  });
  const best = useCommunityPostListInfiniteQuery({ categoryId, type: 'best', enabled });
  const banner = useCommunityPostListInfiniteQuery({ categoryId, type: 'banner', enabled });

  return {
    categoryId,
    bestPosts: best.data,
    isBestLoading: best.isLoading,
    hasNoBest: best.query.isLoadingError,
    handleBestRetry: best.handleRefetch,
    latestPosts: latest.data,
    latestQuery: latest.query,
    isLatestLoading: latest.isLoading,
    hasNoLatest: latest.query.isLoadingError,
    bannerPosts: banner.data,
    handleLatestRetry: latest.handleRefetch,
    /** A list that can't be loaded anew keeps what it had. */
    handleRefetch: () =>
      Promise.allSettled([latest, best, banner].map(({ handleRefetch }) => handleRefetch())),
  };
}
