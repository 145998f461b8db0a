import { useMutation } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';
import { useCountry } from '@/core/market';
import { useSession } from '@/core/session';

type RatingRequest = {
  path: string;
  ratingType: 'up' | 'down';
  targetProfileId: number;
  /** Women's stars. */
  score?: number;
  isQaCard: boolean;
};

/** Rates a person. Men's calls name the limits of their round. */
export function useCreateRatingMutation() {
  const { apiClient } = useDataSource();
  const { country } = useCountry();
  const { gender } = useSession();
  const { postRating, postRatingMan } = apiClient.relation;
  return useMutation({
    meta: failureWords.byCaller,
    mutationFn: (rating: RatingRequest) =>
      gender === 'M' ? postRatingMan({ country, ...rating }) : postRating(rating),
  });
}
