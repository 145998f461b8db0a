import { useMutation } from '@tanstack/react-query';
import type { UseMutationOptions } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';
import type { ApiBody, EmptyRecord } from '@/core/api/records/common';
import type { PassRequest } from '@/core/api/records/match';

export function useCreateMatchPassMutation(
  options?: UseMutationOptions<ApiBody<EmptyRecord>, Error, PassRequest>,
) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.match.postMatchCardPass,
    meta: failureWords.byCaller,
    ...options,
  });
}
