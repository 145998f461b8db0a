import { useEffect, useEffectEvent, useRef } from 'react';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { sleep } from '@/core/sleep';
import { useQuestionListQuery } from '@/features/personality-tests/catalog/useQuestionListQuery';
import { INTRO_COVER_INDEX } from '@/features/personality-tests/questions/QnaTestFlow';
import { findNextQuestion, skipCategory } from '@/features/prompts/syncQnaRules';
import type { MirvoPagerHandle } from '@/ui/components/MirvoPager';

import { syncQnaAtom } from '../state/signupAtoms';
import { usePersistedAtom } from '../state/usePersistedAtom';
import { usePostProfileRequest } from './usePostProfileRequest';

/** The page turns to the last question before the next step opens. */
const LAST_PAGE_MS = 200;

const openNextStep = () => safeRouter.navigate(ScreenName.ProfilePromptQnaSignUpScreen);

/** Takes a new user's answers and keeps them on the device until the photos are sent. */
export function useSignUpSyncQna() {
  const request = usePostProfileRequest();
  const { value: qna, setValue: setQna, isHydrated } = usePersistedAtom(syncQnaAtom);
  const { list, answers, index } = qna;
  const pager = useRef<MirvoPagerHandle>(null);

  const isListMissing = isHydrated && (list.length === 0 || answers.length === 0);
  const { syncQuestionList, data, isError, isFetching, refetch } = useQuestionListQuery({
    questionType: 'sync',
    targetGender: request?.gender,
    options: { enabled: isListMissing && request !== undefined },
  });

  const keepList = useEffectEvent(() => {
    if (syncQuestionList.length === 0) return;
    const noAnswers = syncQuestionList.map(() => null);
    setQna((before) => ({ ...before, list: syncQuestionList, answers: noAnswers }));
  });
  useEffect(() => {
    if (isListMissing && data) keepList();
  }, [isListMissing, data]);

  const setAnswers = (next: readonly (number | null)[]) =>
    setQna((before) => ({ ...before, answers: [...next] }));
  const turnTo = (page: number) => pager.current?.scrollToIndex({ index: page });
  const setIndex = (page: number) =>
    setQna((before) => (before.index === page ? before : { ...before, index: page }));

  const answer = ({ index: at, answerValue }: { index: number; answerValue: number }) => {
    const next = answers.map((before, position) => (position === at ? answerValue : before));
    setAnswers(next);
    const nextQuestion = findNextQuestion(list, next, at);
    if (nextQuestion === undefined) openNextStep();
    else turnTo(nextQuestion);
  };

  const skip = async (from: number) => {
    const { nextIndex, answers: next } = skipCategory(list, answers, from);
    setAnswers(next);
    turnTo(Math.min(nextIndex, list.length - 1));
    if (nextIndex < list.length) return;
    await sleep(LAST_PAGE_MS);
    openNextStep();
  };

  return {
    pager,
    list,
    answers,
    index,
    hasFailed: isListMissing && isError,
    isFetching,
    refetch,
    start: () => setIndex(0),
    setIndex,
    answer,
    skip,
    skipAll: () => {
      openNextStep();
      setAnswers(list.map(() => null));
    },
    back: () => {
      if (index === INTRO_COVER_INDEX) safeRouter.back();
      else if (index === 0) setIndex(INTRO_COVER_INDEX);
      else turnTo(index - 1);
    },
  };
}
