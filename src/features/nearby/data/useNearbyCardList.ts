import { useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useDataSource } from '@/core/api';
import type { NearbyCard } from '@/core/api/records/match';
import { useTagNotification } from '@/ui/overlays';

import { cardListKey, createdAtOf, type CardPages } from './cardListCache';
import { useMoreNearbyCards } from './useMoreNearbyCards';

/** People who were paid for can stand further down as well, when the answer to the payment was lost. */
const withoutRepeated = (cards: NearbyCard[]): NearbyCard[] =>
  cards.filter(
    ({ profileId }, place) => cards.findIndex((card) => card.profileId === profileId) === place,
  );

/** The people of a cell. While it isn't `enabled`, the list doesn't load by itself. */
export function useNearbyCardList({
  hexId,
  enabled = false,
}: {
  hexId?: string;
  enabled?: boolean;
}) {
  const { apiClient } = useDataSource();
  const cache = useQueryClient();
  const { open: openToast } = useTagNotification();
  const isOn = enabled && hexId !== undefined;

  const { data, fetchNextPage, hasNextPage, isFetchingNextPage, isLoading, isLoadingError } =
    useInfiniteQuery({
      queryKey: cardListKey(hexId),
      queryFn: async ({ pageParam }) => {
        if (hexId === undefined) throw new Error('No cell is chosen');
        return apiClient.nearby.getNearbyMatchCardList({ hexId, lastId: pageParam });
      },
      initialPageParam: undefined as number | undefined,
      getNextPageParam: ({ data: page }) => (page.hasNext ? page.lastId : undefined),
      enabled: isOn,
      // People stay for a day, and so does what the user has done about them.
      staleTime: Infinity,
      gcTime: Infinity,
    });

  const tellFailure = () =>
    openToast({ type: 'negative', message: '동네 친구를 불러오는데 실패했습니다.' });
  const tellFirstFailure = useEffectEvent(tellFailure);
  const hasFailed = isOn && isLoadingError;
  useEffect(() => {
    if (hasFailed) tellFirstFailure();
  }, [hasFailed]);

  const fetchNextPageCardList = async () => {
    const { isFetchNextPageError } = await fetchNextPage();
    if (isFetchNextPageError) tellFailure();
  };

  const addToTop = ({ targetHexId, cards }: { targetHexId: string; cards: NearbyCard[] }) => {
    const queryKey = cardListKey(targetHexId);
    // A load that began before would bring back the people as they were.
    if (cache.getQueryData(queryKey)) void cache.cancelQueries({ queryKey, exact: true });
    cache.setQueryData<CardPages>(
      queryKey,
      (cached) =>
        cached && {
          ...cached,
          pages: cached.pages.map((page, index) =>
            index === 0
              ? { ...page, data: { ...page.data, cards: [...cards, ...page.data.cards] } }
              : page,
          ),
        },
    );
  };

  const nearbyCardList = data && withoutRepeated(data.pages.flatMap((page) => page.data.cards));
  return {
    nearbyCardList,
    nearbyCardListCreatedAt: createdAtOf(data),
    hasCardListCache: nearbyCardList !== undefined,
    isEmptyCardList: nearbyCardList?.length === 0,
    isLoadingCardList: isLoading,
    isErrorCardList: isLoadingError,
    isFetchingNextPageCardList: isFetchingNextPage,
    hasNextPageCardList: hasNextPage,
    fetchNextPageCardList: () => void fetchNextPageCardList(),
    updateNearbyMatchCardListCache: addToTop,
    consumeItemAndFetchNearbyMatchCards: useMoreNearbyCards(),
  };
}

export type NearbyCardList = ReturnType<typeof useNearbyCardList>;
