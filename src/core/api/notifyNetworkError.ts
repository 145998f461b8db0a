import { AxiosError, isAxiosError } from 'axios';

import { reportBugsnag } from '@/core/crash';

/** A program error inside the client would otherwise pass for a failed call. */
export function notifyNetworkError(cause: unknown): void {
  if (isAxiosError(cause)) return;
  reportBugsnag(new AxiosError('UNKNOWN_RESPONSE_ERROR'), { values: { cause } });
}
