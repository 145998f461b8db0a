import { getErrorType, isMaintenanceError } from '@/core/api';

const refusals: readonly (string | undefined)[] = [
  'refresh_token_expired_error',
  'refresh_token_reuse_error',
];

export const TOKEN_CALL_RETRY_DELAY = 500;

/** Three attempts, unless the answer would stay the same. */
export const shouldRetryTokenCall = (failureCount: number, error: unknown): boolean =>
  failureCount <= 1 && !refusals.includes(getErrorType(error)) && !isMaintenanceError(error);
