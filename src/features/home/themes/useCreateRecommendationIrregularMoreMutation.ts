import { useMutation } from '@tanstack/react-query';
import type { UseMutationOptions } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';
import type { ApiClient } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import type { IrregularCardItem } from '@/core/api/records/recommendation';

type More = Parameters<ApiClient['recommendation']['postRecommendationIrregularMore']>[0];
export type MoreCards = { cards: IrregularCardItem[] };

export function useCreateRecommendationIrregularMoreMutation(
  options?: UseMutationOptions<ApiBody<MoreCards>, Error, More>,
) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.recommendation.postRecommendationIrregularMore,
    meta: failureWords.byCaller,
    ...options,
  });
}
