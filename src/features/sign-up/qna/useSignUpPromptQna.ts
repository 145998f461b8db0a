import { useEffect, useEffectEvent } from 'react';

import { safeRouter } from '@/core/navigation/safeRouter';
import { sleep } from '@/core/sleep';
import { useQuestionListQuery } from '@/features/personality-tests/catalog/useQuestionListQuery';
import type { PromptQuestion } from '@/features/prompts/promptQuestion';
import { usePromptDashboard } from '@/features/prompts/usePromptDashboard';

import { profileQnaAtom } from '../state/signupAtoms';
import { usePersistedAtom } from '../state/usePersistedAtom';

/** The list moves that much later where the page turns first. */
const AFTER_PAGE_TURN_MS = 200;
const AFTER_SAVING_MS = 300;

/** Keeps what a new user's profile will answer on the device until the photos are sent. */
export function useSignUpPromptQna(gender?: 'M' | 'F') {
  const { value: qna, setValue: setQna, isHydrated } = usePersistedAtom(profileQnaAtom);
  const { list, answers } = qna;

  const isListMissing = isHydrated && list.length === 0;
  const questions = useQuestionListQuery({
    questionType: 'prompt',
    targetGender: gender,
    options: { enabled: isListMissing && gender !== undefined },
  });
  const { promptQuestionList, data } = questions;
  const keepList = useEffectEvent(() => {
    if (promptQuestionList.length > 0) {
      setQna((before) => ({ ...before, list: promptQuestionList }));
    }
  });
  useEffect(() => {
    if (isListMissing && data) keepList();
  }, [isListMissing, data]);

  const pages = usePromptDashboard({
    hasIntro: true,
    onLeave: safeRouter.back,
    onRemove: (removedId) =>
      setQna((before) => ({
        ...before,
        answers: before.answers.filter(({ answerId }) => answerId !== removedId),
      })),
  });

  const save = async () => {
    const { selectedItem, answer } = pages;
    if (!selectedItem) return;
    const { id, questionType, question, priority } = selectedItem;
    const added = { questionId: id, questionType, answer, priority, question, answerId: id };
    setQna((before) => ({
      ...before,
      answers: [...before.answers.filter(({ questionId }) => questionId !== id), added],
    }));
    pages.closeQuestion();
    await sleep(AFTER_SAVING_MS);
    pages.showIntro();
  };

  return {
    ...pages,
    list,
    /** Of the list. */
    query: questions,
    answers,
    save,
    openFromIntro: (question: PromptQuestion) => pages.openQuestion(question, AFTER_PAGE_TURN_MS),
    openList: () => {
      if (questions.isLoadingError) void questions.refetch();
      pages.openList();
    },
  };
}
