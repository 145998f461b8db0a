import type { ServerBadgeCounts } from '@/core/api/records/notification';
import type { BottomTabBadgeCounts } from '@/core/badges/useBadge';

type Sources = {
  totalBadge?: ServerBadgeCounts | null;
  enableExploreTagBadge: boolean;
  enableNearbyBadge: boolean;
  communityCount: number;
  ratingCount: number;
  unreadCount: number;
};

export function countBadges(sources: Sources): BottomTabBadgeCounts {
  const { totalBadge, enableExploreTagBadge, enableNearbyBadge } = sources;
  const hasHomeNews = enableExploreTagBadge || enableNearbyBadge;
  const { likeFromCount = 0, ratedUpCount = 0 } = totalBadge ?? {};
  return {
    home: totalBadge && hasHomeNews ? 1 : 0,
    community: sources.communityCount,
    rating: sources.ratingCount,
    station: likeFromCount + ratedUpCount,
    chat: sources.unreadCount,
    myPage: 0,
  };
}
