import { useQuery, useQueryClient, type UseQueryOptions } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { Gender } from '@/core/api/records/common';
import type { QuestionRecord, QuestionType } from '@/core/api/records/question';

import { orderPromptQuestions, orderSyncQuestions } from './orderQuestions';

type QuestionListFilter = {
  questionType: QuestionType;
  /** Of the user who answers. */
  targetGender?: Gender;
  category?: string;
  options?: Omit<UseQueryOptions<QuestionRecord[]>, 'queryKey' | 'queryFn'>;
};

/** The server's questions, as they come and in the two orders in which screens show them. */
export function useQuestionListQuery({ options, ...filter }: QuestionListFilter) {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const { questionType, targetGender } = filter;
  const query = useQuery({
    ...options,
    queryKey: createQueryKey('QuestionList', filter),
    queryFn: async () => (await apiClient.prompt.getQuestionList(filter)).data,
  });
  return {
    ...query,
    promptQuestionList: orderPromptQuestions(query.data ?? [], targetGender),
    syncQuestionList: orderSyncQuestions(query.data ?? []),
    /** Lists of the type are fetched again, whatever gender or category they were asked for. */
    invalidateByQuestionType: () =>
      queryClient.invalidateQueries({ queryKey: createQueryKey('QuestionList', { questionType }) }),
  };
}
