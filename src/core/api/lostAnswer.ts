import { AccessTokenEmptyError } from './AccessTokenEmptyError';
import { ApiError } from './ApiError';
import { HttpStatus } from './HttpStatus';
import { getErrorStatus, getErrorType } from './serverError';

/**
 * The server may have done what it was asked to: a refusal never came. Only its own words are one, not
 * what a machine on the way or a server in trouble says.
 */
export function isAnswerLost(error: unknown): boolean {
  if (!(error instanceof ApiError) || error.cause instanceof AccessTokenEmptyError) return false;
  const status = getErrorStatus(error) ?? 0;
  return getErrorType(error) === undefined || status >= Number(HttpStatus.INTERNAL_SERVER_ERROR);
}
