import { useQuery, type UseQueryOptions } from '@tanstack/react-query';

import { createQueryKey, untilKnown, useDataSource } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import type { ParticipantCount } from '@/core/api/records/question';

type QuestionCountOptions = {
  options?: Omit<UseQueryOptions<ApiBody<ParticipantCount[]>>, 'queryKey' | 'queryFn'>;
};

/** How many users have finished each test. */
export function useQuestionCountQuery({ options }: QuestionCountOptions = {}) {
  const { apiClient } = useDataSource();
  const query = useQuery({
    ...untilKnown,
    ...options,
    queryKey: createQueryKey('QuestionCount'),
    queryFn: () => apiClient.prompt.getQuestionParticipants(),
  });
  return { ...query, data: query.data?.data };
}
