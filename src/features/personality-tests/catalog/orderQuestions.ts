import type { Gender } from '@/core/api/records/common';
import type { QuestionRecord } from '@/core/api/records/question';
import { QNA_TEST_LIST } from '@/people/personality-tests/qnaTestList';

type OrderedQuestion = QuestionRecord & { isFirstItemInCategory: boolean };

const promptOrders = {
  M: ['hot', 'dating', 'talking', 'hobby'],
  others: ['hot', 'dating', 'hobby', 'talking'],
};

const catalogOrder = QNA_TEST_LIST.map(({ categoryType }): string => categoryType);

/** Questions of a category that the order lacks come first. */
function orderByCategory(
  questions: readonly QuestionRecord[],
  order: readonly string[],
): OrderedQuestion[] {
  const rank = ({ categoryType }: QuestionRecord) => order.indexOf(categoryType);
  return [...questions]
    .sort((one, other) => rank(one) - rank(other))
    .map((question, index, sorted) => ({
      ...question,
      isFirstItemInCategory: question.categoryType !== sorted[index - 1]?.categoryType,
    }));
}

export const orderPromptQuestions = (questions: readonly QuestionRecord[], gender?: Gender) =>
  orderByCategory(questions, gender === 'M' ? promptOrders.M : promptOrders.others);

export const orderSyncQuestions = (questions: readonly QuestionRecord[]) =>
  orderByCategory(questions, catalogOrder);
