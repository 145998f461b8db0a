import { fireEvent, render, screen } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';

import { QnaCard } from './QnaCard';
import { QnaTestFlow, type QnaTestFlowProps } from './QnaTestFlow';

beforeAll(() => initI18n('ko'));

const question = (id: number, isFirstItemInCategory: boolean) => ({
  id,
  question: `Question ${id}`,
  answer: ['yes', 'no'],
  category: 'Category',
  isFirstItemInCategory,
});

const skip = '질문 건너뛰기';

const show = (props: Partial<QnaTestFlowProps>) =>
  render(
    <QnaTestFlow
      qnaList={[question(7, true), question(8, false)]}
      selectedAnswerList={[1, null]}
      focusedQnaIndex={0}
      introTitle="Intro"
      introPrimaryButtonLabel="Start"
      completedTitle="Completed"
      completedPrimaryButtonLabel="Done"
      onIntroPrimaryButtonPress={jest.fn()}
      onChangeIndex={jest.fn()}
      onChangeAnswer={jest.fn()}
      {...props}
    />,
  );

test.each([
  ['the intro, also of a completed test', { focusedQnaIndex: -1, isCompleted: true }, 'Intro'],
  ['the end', { isCompleted: true }, 'Completed'],
  ['a question under its own category', {}, 'Category'],
  ['a question under the name of the test', { categoryName: 'Test' }, 'Test'],
])('shows %s', (_, props, text) => {
  show(props);
  expect(screen.getByText(text)).toBeTruthy();
});

test('reports answers and skipped categories by the position of the question', () => {
  const onChangeAnswer = jest.fn();
  const onPressSkipCategory = jest.fn();
  show({ isShowSkipButton: true, onChangeAnswer, onPressSkipCategory });
  expect(screen.getByRole('radio', { checked: true, name: 'no' })).toBeTruthy();
  fireEvent.press(screen.getByText('yes'));
  fireEvent.press(screen.getByText(skip));
  expect(onChangeAnswer).toHaveBeenCalledWith({ index: 0, answerValue: 0 });
  expect(onPressSkipCategory).toHaveBeenCalledWith(0);
});

test.each([
  ['within a category', { focusedQnaIndex: 1 }],
  ['unless asked for', { isShowSkipButton: false }],
  ['without a handler', { onPressSkipCategory: undefined }],
])('offers no way past a category %s', (_, props) => {
  show({ isShowSkipButton: true, onPressSkipCategory: jest.fn(), ...props });
  expect(screen.queryByText(skip)).toBeNull();
});

test.each([
  [2, 2],
  [0, 3],
  [undefined, 3],
])('a limit of %p answers shows %i of three', (maxAnswers, count) => {
  render(
    <QnaCard
      question="Question"
      answers={['a', 'b', 'c']}
      maxAnswers={maxAnswers}
      selectedAnswer={-1}
      onSelectAnswer={jest.fn()}
    />,
  );
  expect(screen.getAllByRole('radio', { checked: false })).toHaveLength(count);
});
