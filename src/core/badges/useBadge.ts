import { createContext, useContext } from 'react';

import type { ServerBadgeCounts } from '@/core/api/records/notification';

/** One count a tab; 0 means no badge. */
export type BottomTabBadgeCounts = Record<
  'home' | 'community' | 'rating' | 'station' | 'chat' | 'myPage',
  number
>;

export type Badges = {
  /** `null` after a failed fetch, absent before the first one. */
  totalBadge?: ServerBadgeCounts | null;
  bottomTabBadge: BottomTabBadgeCounts;
  /** Until when a man's rating cards are used up. */
  ratingCardLimitExpiredAt: string | null;
  enableNearbyBadge: boolean;
  enableExploreTagBadge: boolean;
  refresh: () => void;
  removeRatingTabBadge: () => void;
  removeNearbyBadge: () => void;
  removeExploreTagBadge: () => void;
};

export const BadgeContext = createContext<Badges | undefined>(undefined);

export function useBadge(): Badges {
  const badges = useContext(BadgeContext);
  if (!badges) throw new Error('useBadge must be used within BadgeProvider');
  return badges;
}
