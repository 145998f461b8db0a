import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { initI18n } from '@/core/i18n';
import type { BottomSheetOperations } from '@/ui/sheets/sheetController';
import { BottomSheetContext } from '@/ui/sheets/useBottomSheet';

import { ProfilePromptQnaDashboard } from './ProfilePromptQnaDashboard';
import type { PromptQuestion } from './promptQuestion';

beforeAll(() => initI18n('ko'));
// The list draws its rows bit by bit.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const questionList = [1, 2, 3, 4].map((id): PromptQuestion => ({
  id,
  questionType: 'prompt',
  questionGroup: 'hot',
  categoryType: 'hot',
  category: 'Hot',
  question: `Question ${id}`,
  answer: [],
  priority: id,
  isFirstItemInCategory: id === 1,
}));
const answersTo = (...ids: number[]) =>
  ids.map((id) => ({
    answerId: id,
    questionId: id,
    question: `Question ${id}`,
    answer: `Answer ${id}`,
  }));

const openSheet = jest.fn<boolean, Parameters<BottomSheetOperations['open']>>(() => true);
const sheets = {
  open: openSheet,
  getSheetId: () => undefined,
} as unknown as BottomSheetOperations;

type Options = { answered: number[]; hasIntro?: boolean };

function Dashboard({ answered, hasIntro }: Options) {
  const [selectedItem, setSelectedItem] = useState<PromptQuestion | null>(null);
  const [text, setText] = useState('');
  const press = jest.fn();
  return (
    <BottomSheetContext.Provider value={sheets}>
      <ProfilePromptQnaDashboard
        intro={
          hasIntro
            ? {
                title: 'Intro',
                primaryButtonLabel: 'Done',
                primaryButtonOnPress: press,
                addButtonOnPress: press,
              }
            : undefined
        }
        list={{ questionList, promptAnswers: answersTo(...answered), selectedItem }}
        listItem={{ onChangeInput: setText, onRemoveItem: press }}
        addBtnBox={{ answerCount: text.length, onCreateAnswer: press }}
        onItemPressList={setSelectedItem}
      />
    </BottomSheetContext.Provider>
  );
}

test.each([
  [[], [], '질문 선택하기'],
  [[2, 99], ['Answer 2'], '추가 질문 선택하기'],
  [[3, 1, 2], ['Answer 3', 'Answer 1', 'Answer 2'], undefined],
])('the intro with the answers %j', (answered, cards, addButton) => {
  render(<Dashboard answered={answered} hasIntro />);
  expect(screen.queryAllByText(/^Answer/).map(({ children }) => children[0])).toEqual(cards);
  expect(screen.queryByText(/선택하기/)?.children[0]).toBe(addButton);
});

test('with three answers no other question can be chosen', () => {
  render(<Dashboard answered={[1, 2, 3]} />);
  fireEvent.press(screen.getByText('Question 4'));
  expect(screen.queryByRole('button', { name: '등록하기' })).toBeNull();
  fireEvent.press(screen.getByText('Question 2'));
  expect(screen.getByText('등록하기')).toBeTruthy();
});

test('an answer keeps three lines and is given up only when the user says so', () => {
  render(<Dashboard answered={[1]} />);
  fireEvent.press(screen.getByText('Question 1'));
  const field = screen.getByLabelText('Question 1');
  fireEvent(field, 'focus');
  expect(screen.getByText('8 / 50')).toBeTruthy();
  fireEvent.changeText(field, 'a\nb\nc\nd');
  expect(screen.getByLabelText('Question 1').props.value).toBe('a\nb\nc');
  expect(screen.getByText('5 / 50')).toBeTruthy();

  fireEvent(field, 'blur');
  const [sheet] = openSheet.mock.lastCall ?? [];
  expect(sheet?.preventClosingUnlessClickButton).toBe(true);
  act(() => void sheet?.primaryButton?.onPress());
  expect(screen.getByLabelText('Question 1').props.value).toBe('a\nb\nc');
  act(() => void sheet?.secondaryButton?.onPress());
  expect(screen.getByText('Answer 1')).toBeTruthy();
  expect(screen.queryByText('등록하기')).toBeNull();
});
