import { useNavigation } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { readFlag, readText } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { useSession } from '@/core/session';
import { sleep } from '@/core/sleep';
import {
  createAnswerSubmissionParams,
  type AnswerList,
} from '@/features/personality-tests/catalog/testCompletion';
import { useAnswerMutation } from '@/features/personality-tests/catalog/useAnswerMutation';
import { useQuestionListQuery } from '@/features/personality-tests/catalog/useQuestionListQuery';
import { useQuitTestSheet } from '@/features/personality-tests/personality/useQuitTestSheet';
import type { MirvoPagerHandle } from '@/ui/components/MirvoPager';
import { useLeaveScreen } from '@/ui/hooks/useLeaveScreen';
import { gestureOptions } from '@/ui/navigation/stackPresets';
import { useGlobalLoading, useTagNotification } from '@/ui/overlays';
import { INTRO_COVER_INDEX } from '@/features/personality-tests/questions/QnaTestFlow';

import {
  findNextQuestion,
  getBackStep,
  getStoredAnswers,
  isSameAnswers,
  skipCategory,
} from './syncQnaRules';

const readers = {
  eventLogSource: readText,
  /** One test; without it, all of them in a row. */
  categoryType: readText,
  hasIntro: readFlag,
};

/** The page turns to the last question before the test ends. */
const LAST_PAGE_MS = 200;

/** Takes the answers that the server compares with those of others. */
export function useSyncQna() {
  const { t } = useTranslation();
  const { eventLogSource, categoryType, hasIntro = false } = useScreenParams(readers);
  const { gender } = useSession();
  const {
    syncQuestionList: questions,
    invalidateByQuestionType,
    ...query
  } = useQuestionListQuery({
    questionType: 'sync',
    targetGender: gender,
    category: categoryType,
    options: { enabled: gender !== undefined },
  });
  const { createTestAnswer, createQuestionParticipants } = useAnswerMutation();
  const navigation = useNavigation();
  const askToQuit = useQuitTestSheet();
  const toast = useTagNotification();
  const veil = useGlobalLoading();
  const leave = useLeaveScreen();

  const pager = useRef<MirvoPagerHandle>(null);
  const [focusedQnaIndex, setFocusedQnaIndex] = useState(hasIntro ? INTRO_COVER_INDEX : 0);
  const [isCompleted, setIsCompleted] = useState(false);
  const isSubmitting = useRef(false);

  const storedAnswers = getStoredAnswers(questions);
  const storedKey = JSON.stringify([questions.map(({ id }) => id), storedAnswers]);
  const [draft, setDraft] = useState<{ storedKey: string; answers: AnswerList }>({
    storedKey,
    answers: storedAnswers,
  });
  // What the server holds takes the draft's place whenever it changes.
  if (draft.storedKey !== storedKey) setDraft({ storedKey, answers: storedAnswers });
  const { answers } = draft;
  const changeAnswers = (next: AnswerList) => setDraft({ storedKey, answers: next });

  useEffect(() => {
    navigation.setOptions(gestureOptions(focusedQnaIndex === INTRO_COVER_INDEX));
  }, [navigation, focusedQnaIndex]);

  const turnTo = (index: number) => pager.current?.scrollToIndex({ index });

  const post = async (answerList: AnswerList) => {
    const { postAnswerParams, postAnswerEventParams } = createAnswerSubmissionParams({
      answerList,
      qnaList: questions,
      categoryType,
    });
    // After a failure the server may hold them already, but nobody has heard that the test is done.
    const isDone = isSameAnswers(answerList, storedAnswers) && !createTestAnswer.isError;
    if (isDone || postAnswerParams.answers.length === 0) return false;
    await createTestAnswer.mutateAsync(postAnswerParams);
    // Shown lists fetch again by themselves, and the number of participants is no part of the test.
    void invalidateByQuestionType();
    for (const [category, isFinished] of Object.entries(postAnswerEventParams)) {
      if (isFinished) createQuestionParticipants.mutate({ questionType: 'sync', category });
    }
    userEvent.log('complete_sync_test', { source: eventLogSource, ...postAnswerEventParams }, [
      UserEventTarget.AMPLITUDE,
    ]);
    return true;
  };

  /** Refused answers stay on their pages, and the last one sends them once more. */
  const complete = async (answerList: AnswerList) => {
    if (isSubmitting.current) return;
    isSubmitting.current = true;
    veil.open();
    try {
      const isPosted = await post(answerList);
      setIsCompleted(true);
      toast.open({
        type: 'positive',
        message: isPosted ? t('성향 문답이 완료되었어요.t') : t('변경된 문답이 없어요.t'),
      });
    } catch {
      toast.open({ type: 'negative', message: t('성향 문답을 저장하는데 실패했어요.t') });
    }
    veil.close();
    isSubmitting.current = false;
  };

  const answer = async ({ index, answerValue }: { index: number; answerValue: number }) => {
    const next = answers.map((before, at) => (at === index ? answerValue : before));
    changeAnswers(next);
    const nextQuestion = findNextQuestion(questions, next, index);
    if (nextQuestion === undefined) await complete(next);
    else turnTo(nextQuestion);
  };

  const skip = async (index: number) => {
    const { nextIndex, answers: next } = skipCategory(questions, answers, index);
    changeAnswers(next);
    if (nextIndex < questions.length) {
      turnTo(nextIndex);
      return;
    }
    turnTo(questions.length - 1);
    await sleep(LAST_PAGE_MS);
    await complete(next);
  };

  const back = () => {
    const hasChanges = !isSameAnswers(answers, storedAnswers);
    const steps = {
      leave,
      askToQuit,
      showIntro: () => setFocusedQnaIndex(INTRO_COVER_INDEX),
      previousQuestion: () => turnTo(focusedQnaIndex - 1),
    };
    steps[getBackStep({ hasIntro, focusedQnaIndex, isCompleted, hasChanges })]();
  };

  return {
    pager,
    query,
    questions,
    answers,
    categoryType,
    hasIntro,
    focusedQnaIndex,
    isCompleted,
    setFocusedQnaIndex,
    answer,
    skip,
    back,
  };
}
