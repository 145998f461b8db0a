import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';
import { useTranslation } from 'react-i18next';

import type { MyProfileProperty } from '@/core/api/records/profile';
import { useBadge } from '@/core/badges/useBadge';
import { useMyProfile } from '@/core/session';
import { useTagNotification } from '@/ui/overlays';

import type { ExploreCategoryId } from '../tags/exploreCategories';
import { useExploreNavigation } from '../tags/useExploreNavigation';
import { ExploreTagList, type ExploreTagListHandle } from './ExploreTagList';
import type { ListedTag } from './ExploreTagListItem';
import { useExploreTagRankList } from './useExploreTagRankList';

/** The user's own tags as the server takes them: by category, which is not how profiles name them. */
const describeMyTags = ({
  mbti = undefined,
  datingStyle = [],
  interests = [],
  avoid = [],
  lifestyles = [],
}: Partial<MyProfileProperty> = {}) =>
  JSON.stringify({
    mbti: [mbti ?? null],
    datingStyle,
    interest: interests,
    avoid,
    lifestyle: lifestyles,
  });

function useFilter(categoryId: ExploreCategoryId) {
  const { data: me } = useMyProfile();
  if (categoryId === 'all') return {};
  if (categoryId === 'my') return { myTag: describeMyTags(me?.data.profile.property) };
  return { category: categoryId };
}

type ExploreTagListContainerProps = {
  selectedCategoryId: ExploreCategoryId;
  listRef: RefObject<ExploreTagListHandle | null>;
};

/** The ranking for one chip. Each chip's list is where the user has left it. */
export function ExploreTagListContainer({
  selectedCategoryId,
  listRef,
}: ExploreTagListContainerProps) {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();
  const { enableExploreTagBadge, removeExploreTagBadge } = useBadge();
  const { navigateToExploreTagDetail } = useExploreNavigation();
  const { data, query, markTagAsRead, handleRefetch } = useExploreTagRankList({
    ...useFilter(selectedCategoryId),
    isFirstCalled: enableExploreTagBadge,
  });

  const isBadgeSeen = enableExploreTagBadge && !query.isPending;
  const removeBadge = useEffectEvent(removeExploreTagBadge);
  useEffect(() => {
    if (isBadgeSeen) removeBadge();
  }, [isBadgeSeen]);

  const offsets = useRef(new Map<ExploreCategoryId, number>());
  useEffect(() => {
    const offset = offsets.current.get(selectedCategoryId) ?? 0;
    const timer = setTimeout(() => listRef.current?.scrollToOffset({ offset }));
    return () => clearTimeout(timer);
  }, [selectedCategoryId, listRef]);

  const refresh = () =>
    handleRefetch().catch(() =>
      openToast({ type: 'negative', message: t('일시적인 오류가 발생했어요.t') }),
    );

  const openTag = ({ item }: { item: ListedTag }) => {
    // Without the device's storage the news is shown once more.
    if (item.newCount > 0) markTagAsRead(item).catch(() => undefined);
    navigateToExploreTagDetail(item);
  };

  return (
    <ExploreTagList
      ref={listRef}
      query={query}
      data={data}
      onRefresh={refresh}
      onPressItem={openTag}
      onScrollPositionChange={(offset) =>
        offsets.current.set(selectedCategoryId, Math.max(offset, 0))
      }
    />
  );
}
