import { translate, type TextKey } from '@/core/i18n';

type TestAnswer = {
  answer: string;
  /** What the option adds to the tally; a code may count several times. */
  values: readonly string[];
};

export type TestQuestion = { question: string; answers: readonly TestAnswer[] };

type KeyedQuestion = {
  question: TextKey;
  answers: readonly { answer: TextKey; values: readonly string[] }[];
};

/** A question with its options; each option counts for the letters beside it. */
export const ask = <Text extends string>(
  question: Text,
  ...options: readonly (readonly [answer: Text, codes: string])[]
) => ({ question, answers: options.map(([answer, codes]) => ({ answer, values: [...codes] })) });

/** The questions in the language of the moment. */
export const translateQuestions = (questions: readonly KeyedQuestion[]): TestQuestion[] =>
  questions.map(({ question, answers }) => ({
    question: translate(question),
    answers: answers.map(({ answer, values }) => ({ answer: translate(answer), values })),
  }));
