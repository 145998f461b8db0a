import { useEffect, useEffectEvent } from 'react';
import type { PropsWithChildren } from 'react';

import { BadgeContext } from '@/core/badges/useBadge';
import type { Badges } from '@/core/badges/useBadge';
import { useCountry } from '@/core/market';
import { firebaseMessaging } from '@/core/push';
import { useSession } from '@/core/session';
import { useCommunityBadgeQuery } from '@/features/community/core/useCommunityBadgeQuery';

import { countBadges } from './countBadges';
import { useChatBadgeManager } from './useChatBadgeManager';
import { useExploreTagBadgeManager, useNearbyBadgeManager } from './useHomeBadges';
import { useRatingBadgeManager } from './useRatingBadgeManager';
import { useBadgeRepository } from './useBadgeRepository';

/** Collects what decorates the main tabs and the home screen's top tabs. */
export function BadgeProvider({ children }: PropsWithChildren) {
  const { userState } = useSession();
  const { isKorea } = useCountry();
  const isActive = userState === 'active';
  const isActiveInKorea = isActive && isKorea;

  const server = useBadgeRepository({ enabled: isActive });
  const chat = useChatBadgeManager({ enabled: isActive });
  const exploreTag = useExploreTagBadgeManager({ enabled: isActiveInKorea });
  const nearby = useNearbyBadgeManager({ enabled: isActiveInKorea });
  const rating = useRatingBadgeManager();
  const community = useCommunityBadgeQuery({
    enabled: isActiveInKorea,
    select: ({ likeCount, notificationCount }) => likeCount + notificationCount,
  });

  const recountMessages = useEffectEvent(
    () => void chat.updateUnreadCount({ context: 'notification' }),
  );
  useEffect(() => firebaseMessaging.onMessage(() => recountMessages()), []);

  const refresh = () => {
    void server.refetch();
    if (!isKorea) return;
    void exploreTag.badgeRefetch();
    void nearby.badgeRefetch();
    void community.refetch();
  };

  const badges: Badges = {
    totalBadge: server.badge,
    bottomTabBadge: countBadges({
      totalBadge: server.badge,
      enableExploreTagBadge: exploreTag.enableBadge,
      enableNearbyBadge: nearby.enableBadge,
      communityCount: community.data ?? 0,
      ratingCount: rating.badgeCount,
      unreadCount: chat.unreadCount,
    }),
    ratingCardLimitExpiredAt: rating.limitExpiredAt,
    enableNearbyBadge: nearby.enableBadge,
    enableExploreTagBadge: exploreTag.enableBadge,
    refresh,
    removeRatingTabBadge: rating.removeTabBadge,
    removeNearbyBadge: nearby.removeTabBadge,
    removeExploreTagBadge: exploreTag.removeTabBadge,
  };
  return <BadgeContext.Provider value={badges}>{children}</BadgeContext.Provider>;
}
