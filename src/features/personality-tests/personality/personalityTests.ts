import type { Gender } from '@/core/api/records/common';

import {
  calculateAvoidTestResult,
  calculateFetishTestResult,
  calculateHormoneTestResult,
  calculateJealousyTestResult,
  calculateLeadingCodeTestResult,
  calculateLoveTestResult,
  calculateTokiTestResult,
  type AnswerValues,
} from './calculateTestResult';
import { getAvoidQnaTestData } from './questions/avoid';
import { getBdsmQnaTestData } from './questions/bdsm';
import { getFetishQnaTestData } from './questions/fetish';
import { HORMONE_QNA_TEST_DATA } from './questions/hormone';
import { JEALOUSY_QNA_TEST_DATA } from './questions/jealousy';
import { getLoveQnaTestData } from './questions/love';
import type { TestQuestion } from './questions/question';
import { getTokiQnaTestData } from './questions/toki';
import { YASU_QNA_TEST_DATA } from './questions/yasu';

type PersonalityTest = {
  getQuestions: (gender?: Gender) => readonly TestQuestion[];
  calculate: (answers: AnswerValues, gender?: Gender) => string;
};

const tests: ReadonlyMap<string, PersonalityTest> = new Map(
  Object.entries({
    toki: { getQuestions: getTokiQnaTestData, calculate: calculateTokiTestResult },
    avoid: { getQuestions: getAvoidQnaTestData, calculate: calculateAvoidTestResult },
    love: { getQuestions: getLoveQnaTestData, calculate: calculateLoveTestResult },
    fetish: { getQuestions: getFetishQnaTestData, calculate: calculateFetishTestResult },
    hormone: { getQuestions: () => HORMONE_QNA_TEST_DATA, calculate: calculateHormoneTestResult },
    bdsm: { getQuestions: getBdsmQnaTestData, calculate: calculateLeadingCodeTestResult },
    jealousy: {
      getQuestions: () => JEALOUSY_QNA_TEST_DATA,
      calculate: calculateJealousyTestResult,
    },
    yasu: { getQuestions: () => YASU_QNA_TEST_DATA, calculate: calculateLeadingCodeTestResult },
  }),
);

function findTest(categoryType: string): PersonalityTest {
  const test = tests.get(categoryType);
  if (!test) throw new Error('올바르지 않은 카테고리입니다.');
  return test;
}

function shuffle<Item>(items: readonly Item[]): Item[] {
  const shuffled = [...items];
  for (let rest = shuffled.length; rest > 1; rest -= 1) {
    const [drawn] = shuffled.splice(Math.floor(Math.random() * rest), 1);
    if (drawn !== undefined) shuffled.push(drawn);
  }
  return shuffled;
}

type Taker = { categoryType: string; gender?: Gender };

/** A test's questions, with the options of each in an order of their own at every call. */
export const getShuffledQnaTestData = ({ categoryType, gender }: Taker): TestQuestion[] =>
  findTest(categoryType)
    .getQuestions(gender)
    .map((question) => ({ ...question, answers: shuffle(question.answers) }));

/** The code under which the profile resource describes the result. */
export const getCalculateQnaResult = ({
  categoryType,
  answers,
  gender,
}: Taker & { answers: AnswerValues }): string => findTest(categoryType).calculate(answers, gender);
