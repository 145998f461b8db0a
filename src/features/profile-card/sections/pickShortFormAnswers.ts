import type { MatchShortFormAnswers } from '@/core/api/records/person';

const MOST_ANSWERS = 3;

export const listShortFormAnswers = (answers: Partial<MatchShortFormAnswers> = {}): string[] => [
  ...(answers.differentAnswers ?? []),
  ...(answers.sameAnswers ?? []),
];

/** Up to three answers, any of them. */
export const pickShortFormAnswers = (answers?: Partial<MatchShortFormAnswers>): string[] =>
  listShortFormAnswers(answers)
    .map((text) => ({ text, place: Math.random() }))
    .sort((one, other) => one.place - other.place)
    .slice(0, MOST_ANSWERS)
    .map(({ text }) => text);
