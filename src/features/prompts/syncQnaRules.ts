import type { QuestionRecord } from '@/core/api/records/question';
import type { AnswerList } from '@/features/personality-tests/catalog/testCompletion';
import { INTRO_COVER_INDEX } from '@/features/personality-tests/questions/QnaTestFlow';

/** An answer that is no longer among the options selects none, yet the question isn't open. */
export const getStoredAnswers = (
  questions: readonly Pick<QuestionRecord, 'answer' | 'userAnswer'>[],
): AnswerList =>
  questions.map(({ answer, userAnswer }) => (userAnswer ? answer.indexOf(userAnswer) : null));

export const isSameAnswers = (one: AnswerList, other: AnswerList) =>
  one.length === other.length && one.every((answer, index) => answer === other[index]);

/** Opens the questions of the category again that begins at `index`, and tells where the next begins. */
export function skipCategory(
  questions: readonly Pick<QuestionRecord, 'categoryType'>[],
  answers: AnswerList,
  index: number,
) {
  const category = questions[index]?.categoryType;
  const count = questions.filter(({ categoryType }) => categoryType === category).length;
  const nextIndex = index + count;
  return {
    nextIndex,
    answers: answers.map((answer, at) => (at >= index && at < nextIndex ? null : answer)),
  };
}

/**
 * The question after an answered one; `undefined` when it was the last. Only whole categories count:
 * who answers the end of one that is still open is led to what is missing of it.
 */
export function findNextQuestion(
  questions: readonly Pick<QuestionRecord, 'categoryType'>[],
  answers: AnswerList,
  index: number,
): number | undefined {
  const category = questions[index]?.categoryType;
  const next = index + 1;
  if (questions[next]?.categoryType === category) return next;
  const open = questions.findIndex(
    ({ categoryType }, at) => categoryType === category && answers[at] === null,
  );
  if (open >= 0) return open;
  return next < questions.length ? next : undefined;
}

type Situation = {
  hasIntro: boolean;
  focusedQnaIndex: number;
  isCompleted: boolean;
  hasChanges: boolean;
};

type BackStep = 'leave' | 'askToQuit' | 'showIntro' | 'previousQuestion';

/** Where the way back leads from each page of the test. */
export function getBackStep({
  hasIntro,
  focusedQnaIndex,
  isCompleted,
  hasChanges,
}: Situation): BackStep {
  if (isCompleted) return 'leave';
  if (focusedQnaIndex === (hasIntro ? INTRO_COVER_INDEX : 0)) {
    return hasChanges ? 'askToQuit' : 'leave';
  }
  return focusedQnaIndex === 0 ? 'showIntro' : 'previousQuestion';
}
