import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { safeRouter } from '@/core/navigation/safeRouter';
import { readFlag, readId, readText } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { useMyProfile } from '@/core/session';
import { sleep } from '@/core/sleep';
import { useAnswerMutation } from '@/features/personality-tests/catalog/useAnswerMutation';
import { useQuestionListQuery } from '@/features/personality-tests/catalog/useQuestionListQuery';
import { useLeaveScreen } from '@/ui/hooks/useLeaveScreen';
import { useTagNotification } from '@/ui/overlays';

import type { PromptQuestion } from './promptQuestion';
import { usePromptDashboard } from './usePromptDashboard';

const readers = {
  eventLogSource: readText,
  /** Opens this question. */
  questionId: readId,
  /** Starts with the answers so far. */
  showIntro: readFlag,
};

/** The list moves that much later where another movement comes first. */
const AFTER_PAGE_TURN_MS = 500;
const AFTER_SAVING_MS = 300;

/** Chooses, saves and deletes the answers that the user's profile shows. */
export function useProfilePromptQna() {
  const { t } = useTranslation();
  const { eventLogSource, questionId, showIntro = false } = useScreenParams(readers);
  const { data: myProfile } = useMyProfile();
  const { gender, property } = myProfile?.data.profile ?? {};
  const { promptQuestionList, isError, isFetching, refetch } = useQuestionListQuery({
    questionType: 'prompt',
    targetGender: gender,
    options: { enabled: gender !== undefined, staleTime: Infinity },
  });
  const { createProfilePromptAnswer, removeProfilePromptAnswer } = useAnswerMutation();
  const toast = useTagNotification();
  const leave = useLeaveScreen();
  const isSaving = useRef(false);

  const warn = () => toast.open({ type: 'warn', message: t('잠시 후 다시 시도해주세요.t') });

  const pages = usePromptDashboard({
    hasIntro: showIntro,
    onLeave: leave,
    onRemove: async (answerId) => {
      await removeProfilePromptAnswer.mutateAsync({ answerId }).catch(warn);
    },
  });

  const openLinkedQuestion = useEffectEvent(() => {
    const question = promptQuestionList.find(({ id }) => id === questionId);
    if (question) pages.openQuestion(question, AFTER_PAGE_TURN_MS);
    safeRouter.setParams({ questionId: undefined });
  });
  const hasQuestions = promptQuestionList.length > 0;
  useEffect(() => {
    if (questionId !== undefined && hasQuestions) openLinkedQuestion();
  }, [questionId, hasQuestions]);

  const save = async () => {
    const { selectedItem, answer } = pages;
    if (!selectedItem || isSaving.current) return;
    isSaving.current = true;
    const { id, questionType, question, priority } = selectedItem;
    try {
      await createProfilePromptAnswer.mutateAsync({
        answers: [{ questionId: id, questionType, question, answer, priority }],
      });
    } catch {
      warn();
      return;
    } finally {
      isSaving.current = false;
    }
    pages.closeQuestion();
    userEvent.log('click_my_profile_prompt_button', { source: eventLogSource, question_id: id }, [
      UserEventTarget.AMPLITUDE,
    ]);
    await sleep(AFTER_SAVING_MS);
    if (showIntro) pages.showIntro();
    else leave();
  };

  return {
    dashboard: pages.dashboard,
    showIntro,
    isOnIntro: pages.isOnIntro,
    questionList: promptQuestionList,
    promptAnswers: property?.promptAnswers ?? [],
    hasFailed: isError && !hasQuestions,
    isFetching,
    refetch,
    selectedItem: pages.selectedItem,
    answerCount: pages.answer.length,
    setPage: pages.setPage,
    setAnswer: pages.setAnswer,
    openFromIntro: (question: PromptQuestion) => pages.openQuestion(question, AFTER_PAGE_TURN_MS),
    openFromList: pages.openFromList,
    openList: pages.openList,
    save,
    remove: pages.askToRemove,
    back: pages.back,
    leave,
  };
}
