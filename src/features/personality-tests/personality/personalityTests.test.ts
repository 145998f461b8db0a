import { initI18n } from '@/core/i18n';
import { allTestResults } from '@/core/profile/resource/testResults';

import { getCalculateQnaResult, getShuffledQnaTestData } from './personalityTests';

beforeAll(() => initI18n('ko'));

/** One code per question. */
const calculate = (categoryType: string, codes: string, gender?: 'M' | 'F') =>
  getCalculateQnaResult({ categoryType, answers: [...codes].map((code) => [code]), gender });

const times = (counts: Record<string, number>) =>
  Object.entries(counts)
    .map(([code, count]) => code.repeat(count))
    .join('');

test.each([
  [6, 4, 3, 'a'],
  [5, 4, 4, 'a'],
  [4, 6, 3, 'b'],
  [3, 6, 4, 'c'],
  [4, 3, 6, 'd'],
  [3, 4, 6, 'e'],
  [2, 5, 6, 'f'],
  [3, 5, 5, 'f'],
  [5, 5, 3, 'b'],
  [5, 3, 5, 'd'],
  [4, 5, 4, 'b'],
  [4, 4, 5, 'd'],
  [0, 13, 0, 'b'],
])('avoid: %i A, %i B and %i C give %s', (A, B, C, result) => {
  expect(calculate('avoid', times({ A, B, C }))).toBe(result);
});

test.each([
  // Ties go to what was chosen last: question 6 for A and B, question 12 for a, b and c.
  ['toki', 'ABaAaBbbcCDc', 'B_c'],
  ['toki', 'EEeEeEeeeEEe', 'E_e'],
  ['love', 'LCROPFEAPLEA', 'LAPE'],
  ['fetish', 'dddeeeabcfab', 'e'],
  ['fetish', 'aaaaffffbcde', 'a'],
  ['jealousy', times({ B: 12 }), 'A'],
  ['jealousy', times({ A: 1, B: 11 }), 'A'],
  ['jealousy', times({ A: 2, B: 10 }), 'B'],
  ['jealousy', times({ A: 11, B: 1 }), 'F'],
  ['jealousy', times({ A: 12 }), 'G'],
  ['bdsm', 'DDCCA', 'C'],
  ['bdsm', 'PPAA', 'A'],
])('%s: %s gives %s', (categoryType, codes, result) => {
  expect(calculate(categoryType, codes)).toBe(result);
});

test.each([
  [9, 'fa', 'ma'],
  [8, 'fb', 'mb'],
  [3, 'fc', 'mc'],
  [2, 'fd', 'md'],
])('hormone: %i bold answers give %s or %s', (T, woman, man) => {
  const codes = times({ T, E: 11 - T });
  expect(calculate('hormone', codes, 'M')).toBe(man);
  expect(calculate('hormone', codes, 'F')).toBe(woman);
  expect(calculate('hormone', codes)).toBe(woman);
});

const categories = ['toki', 'avoid', 'love', 'fetish', 'hormone', 'bdsm', 'jealousy', 'yasu'];

/** Numbers from 0 to 1 that are the same at every run. */
function createDice(state = 1) {
  return () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
}

test.each(categories)('%s leads to each result that profiles can show, and to no other', (name) => {
  const dice = createDice();
  const found = new Set<string>();
  for (const gender of ['F', 'M'] as const) {
    const questions = getShuffledQnaTestData({ categoryType: name, gender });
    // By code, since the options come in another order each time.
    const options = questions.map(({ answers }) => answers.map(({ values }) => values).sort());
    for (let round = 0; round < 5000; round += 1) {
      // Somebody who tends to the same answer reaches the rare results too.
      const favourite = dice();
      const answers = options.map((codes) => {
        const spot = dice() < 0.5 ? favourite : dice();
        return codes[Math.floor(spot * codes.length)] ?? [];
      });
      found.add(getCalculateQnaResult({ categoryType: name, answers, gender }));
    }
  }
  const codes = allTestResults('ko').flatMap((result) =>
    result.name.startsWith(`${name}_`) && result.syncType ? result.syncType : [],
  );
  expect([...found].sort()).toEqual(codes.sort());
});

test('every day and night has one winner', () => {
  const questions = getShuffledQnaTestData({ categoryType: 'yasu' });
  for (let choices = 0; choices < 2 ** questions.length; choices += 1) {
    const counts = new Map<string, number>();
    questions.forEach(({ answers }, index) =>
      answers[(choices >> index) & 1]?.values.forEach((code) =>
        counts.set(code, (counts.get(code) ?? 0) + 1),
      ),
    );
    const [first = 0, second = 0] = [...counts.values()].sort((one, other) => other - one);
    if (first === second) throw new Error(`Choices ${choices} have two winners`);
  }
});

test('options come in another order each time, questions in the same', () => {
  const draw = () => getShuffledQnaTestData({ categoryType: 'toki', gender: 'F' });
  const draws = Array.from({ length: 20 }, draw);
  const textsOf = (questions: ReturnType<typeof draw>) =>
    questions.map(({ question, answers }) => [question, ...answers.map(({ answer }) => answer)]);
  expect(new Set(draws.map((questions) => textsOf(questions).join())).size).toBeGreaterThan(1);
  const sorted = draws.map((questions) =>
    textsOf(questions).map(([question, ...answers]) => [question, ...answers.sort()]),
  );
  sorted.forEach((questions) => expect(questions).toEqual(sorted[0]));
});

test('MBTI is no test of this kind', () => {
  expect(() => getShuffledQnaTestData({ categoryType: 'mbti' })).toThrow(
    '올바르지 않은 카테고리입니다.',
  );
});
