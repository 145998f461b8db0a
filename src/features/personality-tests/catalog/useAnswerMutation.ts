import { useMutation, useQueryClient } from '@tanstack/react-query';

import { createQueryKey, failureWords, useDataSource } from '@/core/api';
import type { PromptAnswer } from '@/core/api/records/person';
import type { MyProfileBody } from '@/core/api/records/profile';
import type { AnswerItem, Participation, QuestionType } from '@/core/api/records/question';

import { mergePromptAnswers, withPromptAnswers } from './promptAnswerCache';

type PromptAnswerItem = Omit<PromptAnswer, 'answerId'> & { questionType: QuestionType };

/** Everything that users answer. A failed call leaves the cache as it was. */
export function useAnswerMutation() {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();

  const changePromptAnswers = (change: (answers: readonly PromptAnswer[]) => PromptAnswer[]) =>
    queryClient.setQueryData<MyProfileBody>(createQueryKey('MyProfile'), withPromptAnswers(change));

  const updateProfilePromptAnswerCache = (answerId: number) =>
    changePromptAnswers((answers) => answers.filter((answer) => answer.answerId !== answerId));

  /** Nobody waits for the lists: those that are shown fetch again by themselves. */
  const refreshQuestionLists = () =>
    void queryClient.invalidateQueries({ queryKey: createQueryKey('QuestionList') });

  const createProfilePromptAnswer = useMutation({
    meta: failureWords.byCaller,
    mutationFn: ({ answers }: { answers: PromptAnswerItem[] }) =>
      apiClient.prompt.postAnswer({
        answers: answers.map(({ questionId, questionType, answer, priority }) => ({
          questionId,
          questionType,
          answer,
          priority,
        })),
      }),
    onSuccess: ({ data }, { answers }) => {
      const added = answers.flatMap((answer, index) => {
        const answerId = data.answerId[index];
        return answerId === undefined ? [] : { ...answer, answerId };
      });
      changePromptAnswers((known) => mergePromptAnswers(known, added));
      refreshQuestionLists();
    },
  });

  const removeProfilePromptAnswer = useMutation({
    meta: failureWords.byCaller,
    mutationFn: ({ answerId }: { answerId: number }) => apiClient.prompt.deleteAnswer({ answerId }),
    onSuccess: (_, { answerId }) => {
      updateProfilePromptAnswerCache(answerId);
      refreshQuestionLists();
    },
  });

  const createTestAnswer = useMutation({
    meta: failureWords.byCaller,
    mutationFn: (body: { answers: AnswerItem[] }) => apiClient.prompt.postAnswer(body),
  });

  const createRatingAnswer = useMutation({
    mutationFn: (body: AnswerItem) => apiClient.prompt.postAnswerRating(body),
  });

  const createQuestionParticipants = useMutation({
    meta: failureWords.none,
    mutationFn: (body: Participation) => apiClient.prompt.postQuestionParticipants(body),
  });

  return {
    createProfilePromptAnswer,
    removeProfilePromptAnswer,
    updateProfilePromptAnswerCache,
    createTestAnswer,
    createRatingAnswer,
    createQuestionParticipants,
  };
}
