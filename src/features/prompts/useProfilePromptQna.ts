import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { safeRouter } from '@/core/navigation/safeRouter';
import { useMyProfile } from '@/core/session';
import { sleep } from '@/core/sleep';
import { useAnswerMutation } from '@/features/tests/catalog/useAnswerMutation';
import { useQuestionListQuery } from '@/features/tests/catalog/useQuestionListQuery';
import { deviceKeyboard } from '@/platform/keyboard';
import { useParams } from '@/ui/hooks/useParams';
import { useTagNotification } from '@/ui/overlays';
import { useBottomSheet } from '@/ui/sheets/useBottomSheet';

import type { PromptDashboardHandle } from './ProfilePromptQnaDashboard';
import type { PromptQuestion } from './promptQuestion';
import { useLeaveScreen } from './useLeaveScreen';

type ProfilePromptQnaParams = {
  eventLogSource: string;
  /** Opens this question. */
  questionId: number;
  /** Starts with the answers so far. */
  showIntro: boolean;
};

const INTRO_PAGE = 0;
const LIST_PAGE = 1;

/** The list moves that much later where another movement comes first. */
const AFTER_PAGE_TURN_MS = 500;
/** A question opens once the list has brought it to the top. */
const SCROLL_MS = 300;
const AFTER_SAVING_MS = 300;

/** Chooses, saves and deletes the answers that the user's profile shows. */
export function useProfilePromptQna() {
  const { t } = useTranslation();
  const { eventLogSource, questionId, showIntro = false } = useParams<ProfilePromptQnaParams>();
  const { data: myProfile } = useMyProfile();
  const { gender, property } = myProfile?.data.profile ?? {};
  const { promptQuestionList, isError, isFetching, refetch } = useQuestionListQuery({
    questionType: 'prompt',
    targetGender: gender,
    options: { enabled: gender !== undefined, staleTime: Infinity },
  });
  const { createProfilePromptAnswer, removeProfilePromptAnswer } = useAnswerMutation();
  const bottomSheet = useBottomSheet();
  const toast = useTagNotification();
  const leave = useLeaveScreen();

  const dashboard = useRef<PromptDashboardHandle>(null);
  /** The question that the list is moving to. */
  const nextQuestionId = useRef<number>(undefined);
  const [page, setPage] = useState(INTRO_PAGE);
  const [answer, setAnswer] = useState('');
  const [selectedItem, setSelectedItem] = useState<PromptQuestion | null>(null);

  const turnTo = (index: number) => dashboard.current?.onScrollToIndexContainerSwiper(index);
  const warn = () => toast.open({ type: 'warn', message: t('잠시 후 다시 시도해주세요.t') });

  const open = (question: PromptQuestion, delay = 0) => {
    nextQuestionId.current = question.id;
    const select = () => {
      if (nextQuestionId.current === question.id) setSelectedItem(question);
    };
    dashboard.current?.onScrollToIndexList({
      questionId: question.id,
      delay,
      callback: () => setTimeout(select, SCROLL_MS),
    });
  };

  const openLinkedQuestion = useEffectEvent(() => {
    const question = promptQuestionList.find(({ id }) => id === questionId);
    if (question) open(question, AFTER_PAGE_TURN_MS);
    safeRouter.setParams({ questionId: undefined });
  });
  const hasQuestions = promptQuestionList.length > 0;
  useEffect(() => {
    if (questionId !== undefined && hasQuestions) openLinkedQuestion();
  }, [questionId, hasQuestions]);

  const save = async () => {
    if (!selectedItem || createProfilePromptAnswer.isPending) return;
    const { id, questionType, question, priority } = selectedItem;
    try {
      await createProfilePromptAnswer.mutateAsync({
        answers: [{ questionId: id, questionType, question, answer, priority }],
      });
    } catch {
      warn();
      return;
    }
    setSelectedItem(null);
    setAnswer('');
    userEvent.log('click_my_profile_prompt_button', { source: eventLogSource, question_id: id }, [
      UserEventTarget.AMPLITUDE,
    ]);
    await sleep(AFTER_SAVING_MS);
    if (showIntro) turnTo(INTRO_PAGE);
    else leave();
  };

  const remove = (answerId?: number) => {
    if (answerId === undefined) return;
    bottomSheet.open({
      title: t('답변을 삭제할까요?.t'),
      description: t('작성한 내용은 저장되지 않아요.t'),
      primaryButton: {
        label: t('삭제하기.t'),
        onPress: async () => {
          await removeProfilePromptAnswer.mutateAsync({ answerId }).catch(warn);
          return true;
        },
      },
      secondaryButton: { label: t('취소.t'), onPress: () => true },
    });
  };

  const back = () => {
    nextQuestionId.current = undefined;
    const isOnIntro = showIntro && page === INTRO_PAGE;
    // The question then asks whether to give its answer up.
    if (selectedItem && !isOnIntro) deviceKeyboard.dismiss();
    else if (showIntro && !isOnIntro) turnTo(INTRO_PAGE);
    else leave();
  };

  const openList = () => {
    turnTo(LIST_PAGE);
    dashboard.current?.onScrollToTopList();
  };

  return {
    dashboard,
    showIntro,
    isOnIntro: showIntro && page === INTRO_PAGE,
    questionList: promptQuestionList,
    promptAnswers: property?.promptAnswers ?? [],
    hasFailed: isError && !hasQuestions,
    isFetching,
    refetch,
    selectedItem,
    answerCount: answer.length,
    setPage,
    setAnswer,
    openFromIntro: (question: PromptQuestion) => open(question, AFTER_PAGE_TURN_MS),
    openFromList: (question: PromptQuestion | null) => {
      if (question) open(question);
      else setSelectedItem(null);
    },
    openList,
    save,
    remove,
    back,
    leave,
  };
}
