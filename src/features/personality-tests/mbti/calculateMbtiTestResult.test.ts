import { calculateMbtiTestResult, type MbtiAnswer } from './calculateMbtiTestResult';
import { getMbtiQnaTestData } from './mbtiQnaTestData';

const questions = getMbtiQnaTestData();

/** One letter a question. */
const answer = (letters: string): MbtiAnswer[] =>
  questions.map(({ answers, score }, index) => {
    const option = answers.find(({ mbti }) => mbti === letters[index]);
    if (!option) throw new Error(`Question ${index + 1} has no answer ${letters[index]}`);
    return { key: option.mbti, score };
  });

const pick = (choices: string): MbtiAnswer[] =>
  [...choices].map((key) => ({ key, score: key === key.toUpperCase() ? 25 : 12.5 }));

test.each([
  // A lead of 20 to 5 is clear, one of 19 to 6 is close.
  ['NFJIPFFEEESSFJJN', 'EnFj', 75, 'esfp', { e: 20, i: 5, n: 13, s: 12, f: 25, t: 0, p: 6, j: 19 }],
  ['STJIJTTIIISSTJJS', 'ISTJ', 100, null, { e: 0, i: 25, n: 0, s: 25, f: 0, t: 25, p: 0, j: 25 }],
])('a test answered %s gives %s', (letters, cased, purity, sub, score) => {
  const mbti = cased.toLowerCase();
  expect(calculateMbtiTestResult(answer(letters), false)).toEqual({
    mbti,
    subMbti: sub,
    purity,
    mbtiDetail: {
      score,
      type: {
        public: [mbti, purity],
        private: [cased, purity],
        sub: sub && [sub, 100 - purity],
      },
    },
  });
});

test.each([
  ['InTj', 75, 'istp'],
  ['ENFP', 100, undefined],
  ['enfp', 50, 'istj'],
  ['iSTJ', 88, 'estj'],
])('a type picked as %s gives the same choices back', (choices, purity, sub) => {
  const { mbtiDetail } = calculateMbtiTestResult(pick(choices), true);
  expect(mbtiDetail.type.private).toEqual([choices, purity]);
  expect(mbtiDetail.type.sub?.[0]).toBe(sub);
  expect(new Set(Object.values(mbtiDetail.score))).toEqual(new Set([-1]));
});

test('without answers the first letter of each pair wins', () => {
  expect(calculateMbtiTestResult([], false)).toMatchObject({ mbti: 'enfp', purity: 50 });
});

test('the two answers of a question weigh the same pair, and no pair can tie', () => {
  const weights: Record<string, number[]> = {};
  for (const { answers, score } of questions) {
    const pair = answers.map(({ mbti }) => mbti).sort();
    (weights[pair.join('')] ??= []).push(score);
  }
  const sorted = Object.fromEntries(
    Object.entries(weights).map(([pair, scores]) => [pair, scores.sort()]),
  );
  const shared = [5, 6, 7, 7];
  expect(sorted).toEqual({ EI: shared, NS: shared, FT: shared, JP: shared });
});
