import type { PromptAnswer } from '@/core/api/records/person';
import type { QuestionRecord } from '@/core/api/records/question';

/** A question that users answer in their own words. */
export type PromptQuestion = QuestionRecord & { isFirstItemInCategory?: boolean };

export type SavedPromptAnswer = Pick<
  PromptAnswer,
  'answerId' | 'questionId' | 'question' | 'answer'
>;

export const MAX_PROMPT_COUNT = 3;
export const MAX_ANSWER_COUNT = 50;

const MAX_LINES = 3;

/** Profiles have room for this much of an answer. */
export const limitLines = (text: string) => text.split('\n').slice(0, MAX_LINES).join('\n');
