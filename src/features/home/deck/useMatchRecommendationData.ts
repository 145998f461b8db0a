import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { createQueryKey, useDataSource } from '@/core/api';
import type { ApiClient } from '@/core/api';
import type { RecommendationDeck } from '@/core/api/records/match';
import { translate } from '@/core/i18n';
import { isAlreadyDoneError } from '@/people/refusals';

import {
  countCards,
  filterDuplicatedRecommendationCard,
  finishedDeck,
  isInitializingRecommendationCard,
  isWaitingForRecommendation,
  RecommendationError,
} from './recommendationDeck';

const deckKey = createQueryKey('MatchRecommendationData');

const RETRIES = 5;
const WAITING_MS = 5000;
/** Beyond these the user has to ask. */
const AUTOMATIC_REFETCHES = 2;

/** The user is working through these cards: they change when the screen says so, never by themselves. */
const keptUntilAsked = {
  staleTime: Infinity,
  gcTime: Infinity,
  refetchOnWindowFocus: false,
  refetchOnReconnect: false,
} as const;

async function fetchDeck({ match }: ApiClient): Promise<RecommendationDeck> {
  try {
    const { data } = await match.getMatchCards();
    if (!isInitializingRecommendationCard(data)) return data;
  } catch (error) {
    if (isAlreadyDoneError(error)) return finishedDeck;
    throw error;
  }
  throw new RecommendationError(
    translate('추천 프로필 생성중입니다. 대략 5초의 대기 시간이 필요합니다.t'),
  );
}

/** The cards of the day. One screen loads them with `enabled`; others read and edit the same ones. */
export function useMatchRecommendationData({ enabled = false }: { enabled?: boolean } = {}) {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();

  const deck = useQuery({
    ...keptUntilAsked,
    queryKey: deckKey,
    queryFn: () => fetchDeck(apiClient),
    enabled,
    retry: (failures, error) => !isWaitingForRecommendation(error) && failures < RETRIES,
  });
  const menu = useQuery({
    ...keptUntilAsked,
    queryKey: createQueryKey('IrregularMenuData'),
    queryFn: async () => (await apiClient.recommendation.getIrregularThemeMenu()).data,
    enabled,
  });

  const isWaitingError = isWaitingForRecommendation(deck.error);
  const refetches = useRef(0);
  const refetchDeck = useEffectEvent(() => void deck.refetch());
  useEffect(() => {
    if (!enabled || !isWaitingError || refetches.current >= AUTOMATIC_REFETCHES) return undefined;
    refetches.current += 1;
    const timer = setTimeout(() => refetchDeck(), WAITING_MS);
    return () => clearTimeout(timer);
  }, [enabled, isWaitingError]);

  const getCachedDeck = () => queryClient.getQueryData<RecommendationDeck>(deckKey);

  return {
    recommendationCardList: filterDuplicatedRecommendationCard(deck.data?.orderItem ?? []),
    irregularStatusList: menu.data,
    isLoading: deck.isLoading,
    isFetching: deck.isFetching,
    isWaitingError,
    isError: deck.isError && !isWaitingError,
    /** Undefined before the first answer. */
    getCachedRecommendationCardCount: () => {
      const cached = getCachedDeck();
      return cached && countCards(cached);
    },
    recommendationRefetch: deck.refetch,
    irregularRefetch: menu.refetch,
  };
}
