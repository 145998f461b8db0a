import { findNextQuestion, getBackStep, getStoredAnswers, skipCategory } from './syncQnaRules';

test('stored answers are found among the options; one that has left them selects none', () => {
  const answer = ['yes', 'no'];
  const questions = [{ answer }, { answer, userAnswer: 'no' }, { answer, userAnswer: 'perhaps' }];
  expect(getStoredAnswers(questions)).toEqual([null, 1, -1]);
});

test('skipping opens the questions of one category, however many it has', () => {
  const questions = ['touch', 'touch', 'alcohol', 'alcohol', 'alcohol', 'money'].map(
    (categoryType) => ({ categoryType }),
  );
  expect(skipCategory(questions, [0, 1, 2, 0, 1, 2], 2)).toEqual({
    nextIndex: 5,
    answers: [0, 1, null, null, null, 2],
  });
});

test.each([
  ['within a category comes the next question', [0, null, null, null], 0, 1],
  ['after a whole category comes the next one', [0, 1, null, null], 1, 2],
  ['an answer to a skipped category asks for the rest of it', [null, 1, null, null], 1, 0],
  ['so it does at the very end', [0, 1, null, 0], 3, 2],
  ['after the last answer comes nothing', [null, null, 1, 0], 3, undefined],
])('%s', (_, answers, index, next) => {
  const questions = ['touch', 'touch', 'money', 'money'].map((categoryType) => ({ categoryType }));
  expect(findNextQuestion(questions, answers, index)).toBe(next);
});

test.each([
  ['the intro', { hasIntro: true, focusedQnaIndex: -1 }, 'leave'],
  [
    'the intro after a change',
    { hasIntro: true, focusedQnaIndex: -1, hasChanges: true },
    'askToQuit',
  ],
  [
    'the first question after it',
    { hasIntro: true, focusedQnaIndex: 0, hasChanges: true },
    'showIntro',
  ],
  ['the first question without one', { focusedQnaIndex: 0 }, 'leave'],
  ['the same after a change', { focusedQnaIndex: 0, hasChanges: true }, 'askToQuit'],
  ['a later question', { focusedQnaIndex: 2, hasChanges: true }, 'previousQuestion'],
  ['the end', { focusedQnaIndex: 2, hasChanges: true, isCompleted: true }, 'leave'],
])('back from %s', (_, situation, step) => {
  const nothing = { hasIntro: false, hasChanges: false, isCompleted: false };
  expect(getBackStep({ ...nothing, ...situation })).toBe(step);
});
