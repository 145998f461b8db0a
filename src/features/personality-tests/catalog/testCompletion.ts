import type { AnswerItem, QuestionRecord } from '@/core/api/records/question';
import { QNA_TEST_LIST, type QnaTestItem } from '@/people/personality-tests/qnaTestList';

/** A test with its questions. */
export type QnaTestEntry<Question extends QuestionRecord = QuestionRecord> = QnaTestItem & {
  data: Question[];
};

/** Per question the index of the chosen option, or null while it is open. */
export type AnswerList = readonly (number | null)[];

type Answered = {
  answerList: AnswerList;
  /** In catalog order, parallel to the answers. */
  qnaList: readonly QuestionRecord[];
  /** When the whole list belongs to one test. */
  categoryType?: string;
};

/** By category type, whether all of the test's questions are answered. */
type CompletionStatus = Record<string, boolean>;

const ENOUGH_SYNC_ANSWERS = 3;

/** The tests that the questions belong to, in catalog order. */
export const getCategorizedQuestionData = <Question extends QuestionRecord>(
  questions: readonly Question[] = [],
): QnaTestEntry<Question>[] =>
  QNA_TEST_LIST.map((item) => ({
    ...item,
    data: questions.filter(({ categoryType }) => categoryType === item.categoryType),
  })).filter(({ data }) => data.length > 0);

/** Tells whether the user has answered the questions, or enough of them to be compared with others. */
export function isQnaTestCompleted(questions: readonly QuestionRecord[] = []): boolean {
  if (questions.length === 0) return false;
  const answered = questions.filter(({ userAnswer }) => userAnswer);
  const syncAnswers = answered.filter(({ questionType }) => questionType === 'sync');
  return answered.length === questions.length || syncAnswers.length >= ENOUGH_SYNC_ANSWERS;
}

export const isAnyCategoryCompleted = (questions?: readonly QuestionRecord[]): boolean =>
  getCategorizedQuestionData(questions).some(({ data }) => isQnaTestCompleted(data));

function getCategoryCompletionStatus({
  answerList,
  qnaList,
  categoryType,
}: Answered): CompletionStatus {
  if (categoryType !== undefined) return { [categoryType]: !answerList.includes(null) };
  return Object.fromEntries(
    getCategorizedQuestionData(qnaList).map((entry) => [
      entry.categoryType,
      qnaList.every(
        (question, index) =>
          question.categoryType !== entry.categoryType || answerList[index] !== null,
      ),
    ]),
  );
}

/** What to send of an answer list: the finished tests alone. */
export function createAnswerSubmissionParams(answered: Answered): {
  postAnswerParams: { answers: AnswerItem[] };
  postAnswerEventParams: CompletionStatus;
} {
  const status = getCategoryCompletionStatus(answered);
  const answers = answered.qnaList.flatMap((question, index) => {
    const { id, questionType, questionGroup, categoryType, answer, priority, userAnswer } =
      question;
    if (!status[categoryType]) return [];
    const choice = answered.answerList[index];
    return {
      questionId: id,
      questionType,
      questionGroup,
      category: categoryType,
      // A stored answer that has left the options stands until the user picks another.
      answer: (typeof choice === 'number' ? (answer[choice] ?? userAnswer) : undefined) ?? '',
      priority,
    };
  });
  return { postAnswerParams: { answers }, postAnswerEventParams: status };
}
