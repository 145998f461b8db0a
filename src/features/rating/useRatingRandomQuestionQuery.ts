import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import { MAN_RATING } from '@/core/api/manRating';
import { useCountry } from '@/core/market';
import { sleep } from '@/core/sleep';

type Options = {
  enabled?: boolean;
  isMan: boolean;
  /** Keeps the deck's loading view up for a moment; the tab's badge doesn't wait. */
  ratingDelay?: number;
};

/** A batch of rating cards with one random question between them; the deck and its badge share it. */
export function useRatingRandomQuestionQuery({ enabled = true, isMan, ratingDelay = 0 }: Options) {
  const { apiClient } = useDataSource();
  const { country } = useCountry();
  const { match, prompt } = apiClient;

  const getRating = (params: Parameters<typeof match.getRatingFemale>[0] = {}) =>
    isMan ? match.getRatingMan({ country, ...params }) : match.getRatingFemale(params);

  const query = useQuery({
    queryKey: createQueryKey('MatchRatingCard'),
    queryFn: async () => {
      const [ratingData] = await Promise.all([getRating(), sleep(ratingDelay)]);
      const cardCount = ratingData.data.cards.length;
      if (cardCount === 0) return { ratingData };
      const needsGeneration = !isMan || cardCount === MAN_RATING[country].MAX_CARD_COUNT;
      // The cards are worth showing without a question.
      const promptData = await prompt
        .getQuestionRandomList({ limit: 1, needsGeneration })
        .catch(() => undefined);
      return { ratingData, promptData };
    },
    enabled,
    staleTime: Infinity,
    gcTime: Infinity,
    refetchOnWindowFocus: false,
  });
  return { ...query, getRating };
}
