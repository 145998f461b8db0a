import { AccessTokenEmptyError } from './AccessTokenEmptyError';
import { ApiError } from './ApiError';
import { HttpStatus } from './HttpStatus';
import type { QueryKeyName } from './queryKey';
import type { ApiBody, EmptyRecord } from './records/common';
import { getErrorStatus, getErrorType } from './serverError';

/**
 * Asks the server what became of a write, before the user hears of a failure and before it is sent again.
 * Gives its answer as far as it can be known, or nothing when it wasn't carried out.
 */
export type LookUp<Answer> = () => Promise<Answer | undefined>;

/**
 * Every write says what becomes of it when the server may have carried it out but its answer never came.
 * `createWrites` sees to it.
 */
export type LostAnswer<Answer> = {
  /** What the call gives when the same press again hears "already done" or "not found". */
  answerIfDone?: Answer;
  /** Cached data that holds what the write changes. It is asked for anew when no answer comes at all. */
  changes?: readonly QueryKeyName[];
  /** What two presses share that ask for the same, where it is less than all that the call sends. */
  asksFor?: unknown;
  /** The one value that it sets, where its address has many: it doesn't wait for the writes of the others. */
  setsOnly?: string;
} & (
  | {
      /** It may be sent again as often as the user likes. */
      lostAnswer: 'repeat';
      /** When the line breaks it is sent once more by itself, before the user hears of a failure. */
      repeatsItself?: true;
    }
  | {
      /** Sent again, it would be done twice; what is "paid" costs points as well. */
      lostAnswer: 'look-up' | 'paid';
      lookUp: LookUp<Answer>;
      /** For what wasn't there before the press. Who presses again still means the first time. */
      looksForNew?: true;
    }
);

/** For whatever can be said twice. */
export const repeating = { lostAnswer: 'repeat', repeatsItself: true } as const;

/** The same for what has no answer to wait for. */
export const repeatable: LostAnswer<ApiBody<EmptyRecord>> = {
  ...repeating,
  answerIfDone: { data: {} },
};

/**
 * The server may have done what it was asked to: a refusal never came. Only its own words are one, not
 * what a machine on the way or a server in trouble says.
 */
export function isAnswerLost(error: unknown): boolean {
  if (!(error instanceof ApiError) || error.cause instanceof AccessTokenEmptyError) return false;
  const status = getErrorStatus(error) ?? 0;
  return getErrorType(error) === undefined || status >= Number(HttpStatus.INTERNAL_SERVER_ERROR);
}
