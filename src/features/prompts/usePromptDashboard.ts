import { useRef, useState } from 'react';

import { deviceKeyboard } from '@/platform/keyboard';

import type { PromptDashboardHandle } from './ProfilePromptQnaDashboard';
import type { PromptQuestion } from './promptQuestion';
import { useAskToRemoveAnswer } from './useAskToRemoveAnswer';

const INTRO_PAGE = 0;
const LIST_PAGE = 1;

/** A question opens once the list has brought it to the top. */
const SCROLL_MS = 300;

type PromptDashboardOptions = {
  /** Whether the answers so far have a page of their own before the questions. */
  hasIntro: boolean;
  onLeave: () => void;
  onRemove: (answerId: number) => void | Promise<void>;
};

/** Turns the pages of a prompt dashboard and holds the question that is open, with what is typed. */
export function usePromptDashboard({ hasIntro, onLeave, onRemove }: PromptDashboardOptions) {
  const askToRemove = useAskToRemoveAnswer(onRemove);
  const dashboard = useRef<PromptDashboardHandle>(null);
  /** The question that the list is moving to. */
  const nextQuestionId = useRef<number>(undefined);
  const [page, setPage] = useState(INTRO_PAGE);
  const [answer, setAnswer] = useState('');
  const [selectedItem, setSelectedItem] = useState<PromptQuestion | null>(null);
  const isOnIntro = hasIntro && page === INTRO_PAGE;

  const turnTo = (index: number) => dashboard.current?.onScrollToIndexContainerSwiper(index);

  /** `delay` lets another movement end first. */
  const openQuestion = (question: PromptQuestion, delay = 0) => {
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

  const back = () => {
    nextQuestionId.current = undefined;
    // The question then asks whether to give its answer up.
    if (selectedItem && !isOnIntro) deviceKeyboard.dismiss();
    else if (hasIntro && !isOnIntro) turnTo(INTRO_PAGE);
    else onLeave();
  };

  return {
    dashboard,
    isOnIntro,
    selectedItem,
    answer,
    setPage,
    setAnswer,
    openQuestion,
    openFromList: (question: PromptQuestion | null) => {
      if (question) openQuestion(question);
      else setSelectedItem(null);
    },
    openList: () => {
      turnTo(LIST_PAGE);
      dashboard.current?.onScrollToTopList();
    },
    showIntro: () => turnTo(INTRO_PAGE),
    closeQuestion: () => {
      setSelectedItem(null);
      setAnswer('');
    },
    askToRemove,
    back,
  };
}
