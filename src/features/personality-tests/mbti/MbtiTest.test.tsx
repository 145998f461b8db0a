import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';

import { getMbtiQnaTestData, type MbtiQuestion } from './mbtiQnaTestData';
import { MbtiTest } from './MbtiTest';

jest.mock('@/ui/hooks/useFocusedBackHandler');
jest.mock('@/ui/hooks/useWhenInFront', () => ({
  useWhenInFront: () => (leadOn: () => void) => leadOn(),
}));

let questions: MbtiQuestion[];

beforeAll(async () => {
  await initI18n('ko');
  questions = getMbtiQnaTestData();
});

const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms));

const choose = (question: number, option: 0 | 1) => {
  const { answer = '' } = questions[question - 1]?.answers[option] ?? {};
  fireEvent.press(screen.getByRole('radio', { name: answer, includeHiddenElements: true }));
};

function open() {
  const handlers = {
    onClose: jest.fn(),
    onAnalyzingComplete: jest.fn(),
    onChangePage: jest.fn(),
  };
  render(<MbtiTest {...handlers} />);
  return handlers;
}

const goBack = () => fireEvent.press(screen.getByRole('button', { name: '뒤로 가기' }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a late change of the last answer counts, and the result comes once', () => {
  const { onAnalyzingComplete } = open();
  for (let question = 1; question <= 16; question += 1) {
    choose(question, 0);
    if (question < 16) pass(200);
  }
  pass(150);
  choose(16, 1);
  pass(2199);
  expect(screen.queryAllByRole('radio')).toEqual([]);
  expect(onAnalyzingComplete).not.toHaveBeenCalled();
  pass(5000);
  expect(onAnalyzingComplete).toHaveBeenCalledTimes(1);
  expect(onAnalyzingComplete).toHaveBeenCalledWith(
    expect.objectContaining({ mbti: 'esfj', purity: 63 }),
  );
});

test('two quick answers are both kept, and the second page stays', () => {
  const { onChangePage, onClose } = open();
  choose(1, 0);
  choose(2, 1);
  pass(200);
  expect(onChangePage.mock.calls).toEqual([[2]]);
  expect(screen.getByRole('radio', { checked: true }).props.accessibilityLabel).toBe(
    questions[1]?.answers[1].answer,
  );

  goBack();
  pass(200);
  expect(screen.getByRole('radio', { checked: true }).props.accessibilityLabel).toBe(
    questions[0]?.answers[0].answer,
  );
  expect(onClose).not.toHaveBeenCalled();
  goBack();
  expect(onClose).toHaveBeenCalledTimes(1);
});
