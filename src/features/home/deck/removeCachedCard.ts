import type { QueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { RecommendationDeck } from '@/core/api/records/match';

import { withoutCard } from './recommendationDeck';

export const deckKey = createQueryKey('MatchRecommendationData');

/** Takes a person out of the cards of the day, if there are any. */
export const removeCachedCard = (cache: QueryClient, profileId: number): void =>
  void cache.setQueryData<RecommendationDeck>(
    deckKey,
    (cached) => cached && withoutCard(cached, profileId),
  );
