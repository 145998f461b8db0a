import { QueryClient } from '@tanstack/react-query';

import { raceTimeout } from '@/core/raceTimeout';

import { ApiError } from './ApiError';
import { getErrorType, isFeatureSuspendedError } from './serverError';

const isEmptyTokenError = (error: unknown) =>
  error instanceof ApiError &&
  error.cause instanceof Error &&
  error.cause.name === 'AccessTokenEmptyError';

/** Retries up to `count` times, unless asking again can't help. */
export const queryRetry =
  (count: number) =>
  (failureCount: number, error: unknown): boolean =>
    !isEmptyTokenError(error) &&
    !isFeatureSuspendedError(error) &&
    getErrorType(error) !== 'not_found_error' &&
    failureCount < count;

/** Patient enough for a hiccup; whoever waits longer wants to be told. */
const retryDelay = (failureCount: number) => Math.min(500 * 2 ** failureCount, 2000);

/**
 * The one cache of server data. Calls are made and fail without a network too, instead of waiting in
 * silence for its return: a screen can then say so, and a payment never goes out unexpectedly late.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { retry: queryRetry(2), retryDelay, networkMode: 'always' },
    mutations: { networkMode: 'always' },
  },
});

const RENEWAL_MS = 10_000;

/**
 * For a screen that failed over what it was given: what only it has used is forgotten, and what others show
 * too is asked for anew. Never fails, and doesn't wait for a server that takes long.
 */
export async function renewServerData(): Promise<void> {
  queryClient.removeQueries({ predicate: (query) => query.getObserversCount() === 0 });
  await raceTimeout(queryClient.refetchQueries({ type: 'active' }), RENEWAL_MS).catch(
    () => undefined,
  );
}
