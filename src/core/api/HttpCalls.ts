import type { GenericSchema } from 'valibot';

import type { LostAnswer } from './lostAnswer';

export type CallOptions = {
  /** Query parameters; a list becomes its name with "[]", once for each element. */
  params?: object;
  /** "plain" repeats a list's name without the "[]". */
  listNames?: 'plain';
  headers?: Record<string, string>;
  /** Body of a DELETE. The other methods take theirs as an argument. */
  data?: unknown;
  /** What the answer has to hold at the least, and what stands in for the rest (`answerCores.ts`). */
  core?: GenericSchema;
  /** Milliseconds after which the call is given up; a minute when not given. */
  timeout?: number;
};

/** Every write says what becomes of it when its answer is lost. */
export type WriteOptions<Answer> = CallOptions & LostAnswer<Answer>;

/**
 * What an endpoint group needs of the client. Every call resolves with the body of the answer and
 * fails with an `ApiError`.
 */
export interface HttpCalls {
  /** A GET that changes something is a write as well. */
  get<Answer>(path: string, options?: CallOptions | WriteOptions<Answer>): Promise<Answer>;
  delete<Answer>(path: string, options: WriteOptions<Answer>): Promise<Answer>;
  post<Answer>(path: string, data: unknown, options: WriteOptions<Answer>): Promise<Answer>;
  put<Answer>(path: string, data: unknown, options: WriteOptions<Answer>): Promise<Answer>;
  patch<Answer>(path: string, data: unknown, options: WriteOptions<Answer>): Promise<Answer>;
}
