import { skipToken, useQuery, useQueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';

import { emptyDeck } from './ratingDeck';
import type { RatingDeck } from './ratingDeck';

const queryKey = createQueryKey('RatingDeck');

/**
 * The cards on this device. They lie among the cached lists, so that whoever is liked or blocked elsewhere
 * leaves them too, and go with the screen.
 */
export function useRatingDeck() {
  const cache = useQueryClient();
  const { data: deck = emptyDeck } = useQuery<RatingDeck>({
    queryKey,
    queryFn: skipToken,
    gcTime: 0,
  });
  const changeDeck = (change: (latest: RatingDeck) => RatingDeck) =>
    void cache.setQueryData<RatingDeck>(queryKey, (latest = emptyDeck) => change(latest));
  return [deck, changeDeck] as const;
}
