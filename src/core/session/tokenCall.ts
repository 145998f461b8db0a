import { AxiosError, isAxiosError } from 'axios';

import { getErrorStatus, getErrorType, HttpStatus, isMaintenanceError } from '@/core/api';
import { timeIsUp } from '@/core/raceTimeout';

export const TOKEN_CALL_RETRY_DELAY = 500;

/** The token is spent, whatever status comes with it. */
const refusalTypes: readonly (string | undefined)[] = [
  'refresh_token_expired_error',
  'refresh_token_reuse_error',
];

/** With any other word: the token is unknown, the account blocked or gone. */
const refusals: readonly (number | undefined)[] = [
  HttpStatus.UNAUTHORIZED,
  HttpStatus.FORBIDDEN,
  HttpStatus.NOT_FOUND,
];

/**
 * Whether the server turns the refresh token down, which alone ends a session. It does so in its own
 * words: a server that is down or overloaded, or a machine on the way to it, has decided nothing.
 */
export const isSessionRefused = (error: unknown): boolean => {
  const type = getErrorType(error);
  return refusalTypes.includes(type) || (Boolean(type) && refusals.includes(getErrorStatus(error)));
};

const isTimeOut = (error: unknown) =>
  error === timeIsUp || (isAxiosError(error) && error.code === AxiosError.ECONNABORTED);

/** Three attempts, unless the answer would stay the same or the user has waited long enough. */
export const shouldRetryTokenCall = (failureCount: number, error: unknown): boolean =>
  failureCount <= 1 && !isSessionRefused(error) && !isMaintenanceError(error) && !isTimeOut(error);
