import type { Gender } from '@/core/api/records/common';

/** For each question, in the order of its table, the codes of the chosen option. */
export type AnswerValues = readonly (readonly string[])[];

type Tally = ReadonlyMap<string, number>;

function countCodes(answers: AnswerValues): Tally {
  const tally = new Map<string, number>();
  for (const code of answers.flat()) {
    const isTakenOff = code.startsWith('-');
    const name = isTakenOff ? code.slice(1) : code;
    tally.set(name, (tally.get(name) ?? 0) + (isTakenOff ? -1 : 1));
  }
  return tally;
}

const countOf = (tally: Tally, code: string) => tally.get(code) ?? 0;

/** The codes with the highest count, in the given order. */
function findLeaders(tally: Tally, codes: readonly string[]): string[] {
  const highest = Math.max(...codes.map((code) => countOf(tally, code)));
  return codes.filter((code) => countOf(tally, code) === highest);
}

/** The first of the codes that is counted most. */
const pickLeader = (tally: Tally, codes: readonly string[]) => findLeaders(tally, codes)[0] ?? '';

/** Of codes that are counted equally often, the one that the user chose last wins. */
function pickTokiLetter(answers: AnswerValues, letters: string, lastQuestions: readonly number[]) {
  const leaders = findLeaders(countCodes(answers), [...letters]);
  const choices = lastQuestions.map((number) => answers[number - 1]?.[0] ?? '');
  return choices.find((choice) => leaders.includes(choice)) ?? leaders[0] ?? '';
}

export const calculateTokiTestResult = (answers: AnswerValues): string =>
  [
    pickTokiLetter(answers, 'ABCDE', [11, 10, 6, 4, 2, 1]),
    pickTokiLetter(answers, 'abcde', [12, 9, 8, 7, 5, 3]),
  ].join('_');

export function calculateAvoidTestResult(answers: AnswerValues): string {
  const tally = countCodes(answers);
  const [a, b, c] = [countOf(tally, 'A'), countOf(tally, 'B'), countOf(tally, 'C')];
  const worried = a >= c ? 'b' : 'c';
  const distant = a >= b ? 'd' : 'e';
  if (a >= 6) return 'a';
  if (b >= 6 && c < 5) return worried;
  if (c >= 6 && b < 5) return distant;
  if (a >= 5 && b >= 5) return 'b';
  if (a >= 5 && c >= 5) return 'd';
  if (b >= 5 && c >= 5) return 'f';
  if (a >= b && a >= c) return 'a';
  return b > c ? worried : distant;
}

export function calculateLoveTestResult(answers: AnswerValues): string {
  const tally = countCodes(answers);
  return ['LF', 'CA', 'RP', 'OE'].map((pair) => pickLeader(tally, [...pair])).join('');
}

export const calculateFetishTestResult = (answers: AnswerValues): string =>
  pickLeader(countCodes(answers), [...'edcbaf']);

export function calculateHormoneTestResult(answers: AnswerValues, gender: Gender = 'F'): string {
  const boldAnswers = answers.flat().filter((code) => code.includes('T')).length;
  const level = boldAnswers >= 9 ? 'a' : boldAnswers >= 6 ? 'b' : boldAnswers >= 3 ? 'c' : 'd';
  return (gender === 'F' ? 'f' : 'm') + level;
}

export function calculateJealousyTestResult(answers: AnswerValues): string {
  const jealousAnswers = answers.filter(([code]) => code === 'A').length;
  return 'ABCDEFG'.charAt(Math.max(0, Math.ceil((jealousAnswers - 1) / 2)));
}

export function calculateLeadingCodeTestResult(answers: AnswerValues): string {
  const tally = countCodes(answers);
  return pickLeader(tally, [...tally.keys()].sort());
}
