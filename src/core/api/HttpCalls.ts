import type { GenericSchema } from 'valibot';

export type CallOptions = {
  /** Query parameters; a list becomes its name with "[]", once for each element. */
  params?: object;
  /** "plain" repeats a list's name without the "[]". */
  listNames?: 'plain';
  headers?: Record<string, string>;
  /** Body of a DELETE. The other methods take theirs as an argument. */
  data?: unknown;
  /** What the answer has to hold at the least; without it the call has failed. */
  core?: GenericSchema;
  /** Milliseconds after which the call is given up; a minute when not given. */
  timeout?: number;
};

/**
 * What an endpoint group needs of the client. Every call resolves with the body of the answer and
 * fails with an `ApiError`.
 */
export interface HttpCalls {
  get<Answer>(path: string, options?: CallOptions): Promise<Answer>;
  delete<Answer>(path: string, options?: CallOptions): Promise<Answer>;
  post<Answer>(path: string, data?: unknown, options?: CallOptions): Promise<Answer>;
  put<Answer>(path: string, data?: unknown, options?: CallOptions): Promise<Answer>;
  patch<Answer>(path: string, data?: unknown, options?: CallOptions): Promise<Answer>;
}
