import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';

/** All results of all tests, by id. */
export function useQuestionMetadataQuery() {
  const { apiClient } = useDataSource();
  return useQuery({
    queryKey: createQueryKey('QuestionMetadata'),
    queryFn: () => apiClient.prompt.getQuestionMetadata(),
    staleTime: Infinity,
    gcTime: Infinity,
  });
}
