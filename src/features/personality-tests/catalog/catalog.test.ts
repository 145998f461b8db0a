import type { PromptAnswer, SyncResult } from '@/core/api/records/person';
import type { QuestionRecord, QuestionType } from '@/core/api/records/question';
import { i18n, initI18n } from '@/core/i18n';
import { getSortedQnaResults } from '@/people/personality-tests/getSortedQnaResults';
import { getQnaTestItem } from '@/people/personality-tests/qnaTestList';

import { createTestSections } from './createTestSections';
import { orderPromptQuestions, orderSyncQuestions } from './orderQuestions';
import { mergePromptAnswers } from './promptAnswerCache';
import { createAnswerSubmissionParams, isQnaTestCompleted } from './testCompletion';

let lastId = 0;

const ask = (categoryType: string, questionType: QuestionType = 'sync', userAnswer?: string) =>
  ({
    id: ++lastId,
    questionType,
    questionGroup: 'group',
    categoryType,
    category: categoryType,
    question: 'Question',
    answer: ['first', 'second'],
    priority: 7,
    userAnswer,
  }) satisfies QuestionRecord;

const askTimes = (count: number, ...question: Parameters<typeof ask>) =>
  Array.from({ length: count }, () => ask(...question));

test.each<[string, QuestionType, number, number, boolean]>([
  ['no question', 'sync', 0, 0, false],
  ['two of five sync questions', 'sync', 2, 3, false],
  ['three of five sync questions', 'sync', 3, 2, true],
  ['all of two sync questions', 'sync', 2, 0, true],
  ['three of four others', 'personality_test', 3, 1, false],
  ['all of two others', 'personality_test', 2, 0, true],
])('answers to %s', (_, type, answered, open, isCompleted) => {
  const questions = [
    ...askTimes(answered, 'touch', type, 'first'),
    ...askTimes(open, 'touch', type, ''),
  ];
  expect(isQnaTestCompleted(questions)).toBe(isCompleted);
});

test('only the answers of finished tests are sent', () => {
  const alcohol = askTimes(3, 'alcohol');
  const qnaList = [
    ...askTimes(5, 'touch'),
    ...alcohol,
    ...askTimes(5, 'dating'),
    ...askTimes(4, 'money'),
  ];
  const open = (count: number) => [...Array<number>(count - 1).fill(0), null];
  const answerList = [...open(5), 1, 0, 1, ...open(5), ...open(4)];
  const { postAnswerParams, postAnswerEventParams } = createAnswerSubmissionParams({
    qnaList,
    answerList,
  });
  expect(postAnswerEventParams).toEqual({
    touch: false,
    alcohol: true,
    dating: false,
    money: false,
  });
  expect(postAnswerParams.answers).toEqual(
    ['second', 'first', 'second'].map((answer, index) => ({
      questionId: alcohol[index]?.id,
      questionType: 'sync',
      questionGroup: 'group',
      category: 'alcohol',
      answer,
      priority: 7,
    })),
  );
});

test('results follow their own order, without those of unknown tests', () => {
  const good: SyncResult = { rating: 'good' };
  const syncAnswers = { money: good, unknown: good, mbti: good, toki: { ...good, comment: 'Hm' } };
  expect(getSortedQnaResults({ syncAnswers })).toMatchObject([
    { categoryType: 'mbti' },
    { categoryType: 'toki', comment: 'Hm' },
    { categoryType: 'money' },
  ]);
  expect(getSortedQnaResults({})).toEqual([]);
});

const describeOrder = (questions: ReturnType<typeof orderSyncQuestions>) =>
  questions
    .map(({ id, categoryType, isFirstItemInCategory }) =>
      isFirstItemInCategory ? `${categoryType} ${id}` : id,
    )
    .join(', ');

test('questions are ordered by category, and within it as the server has them', () => {
  lastId = 0;
  const prompts = ['hobby', 'talking', 'hot', 'dating', 'new', 'hot'].map((type) => ask(type));
  expect(describeOrder(orderPromptQuestions(prompts, 'M'))).toBe(
    'new 5, hot 3, 6, dating 4, talking 2, hobby 1',
  );
  expect(describeOrder(orderPromptQuestions(prompts))).toBe(
    'new 5, hot 3, 6, dating 4, hobby 1, talking 2',
  );
  lastId = 0;
  const sync = ['money', 'touch', 'alcohol', 'touch'].map((type) => ask(type));
  expect(describeOrder(orderSyncQuestions(sync))).toBe('touch 2, 4, alcohol 3, money 1');
});

test('new prompt answers replace those of the same id, in their place', () => {
  const answer = (answerId: number, text: string) => ({ answerId, answer: text }) as PromptAnswer;
  expect(
    mergePromptAnswers([answer(1, 'A'), answer(2, 'B')], [answer(3, 'C'), answer(2, 'b')]),
  ).toEqual([answer(1, 'A'), answer(2, 'b'), answer(3, 'C')]);
});

test('the list parts the tests by whether they are taken', () => {
  const personalityQuestions = ['yasu', 'toki', 'unknown', 'love'].map((type) =>
    ask(type, 'personality_test'),
  );
  const syncQuestions = ['money', 'touch'].map((type) => ask(type));
  const describe = (taken: readonly string[]) =>
    createTestSections({
      personalityQuestions,
      syncQuestions,
      isCompleted: ({ categoryType }) => taken.includes(categoryType),
    }).map(({ isCompleted, data }) => [
      isCompleted,
      data.map(({ categoryType }) => categoryType).join(),
    ]);
  expect(describe(['love', 'touch'])).toEqual([
    [false, 'toki,yasu,money'],
    [true, 'love,touch'],
  ]);
  expect(describe([])).toEqual([[false, 'toki,love,yasu,touch,money']]);
});

test('names follow the language, and Japanese ones have no blank', async () => {
  await initI18n('ja');
  expect(getQnaTestItem('toki')?.getCategoryName(true)).toBe('ときめきフェチ');
  expect(getQnaTestItem('toki')?.getCategoryName()).toBe('ときめき フェチ');
  expect(getQnaTestItem('mbti')?.getCategoryName(true)).toBe('MBTI');
  await i18n.changeLanguage('ko');
  expect(getQnaTestItem('toki')?.getCategoryName()).toBe('두근두근 페치');
});

test('an answer that has left the options is sent as it was', () => {
  const { postAnswerParams } = createAnswerSubmissionParams({
    qnaList: [ask('touch', 'sync', 'third'), ask('touch')],
    answerList: [-1, 0],
    categoryType: 'touch',
  });
  expect(postAnswerParams.answers.map(({ answer }) => answer)).toEqual(['third', 'first']);
});
