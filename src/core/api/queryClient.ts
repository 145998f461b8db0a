import { QueryClient, replaceEqualDeep } from '@tanstack/react-query';
import type { Query } from '@tanstack/react-query';
import { AxiosError } from 'axios';

import { raceTimeout } from '@/core/raceTimeout';

import { ApiError } from './ApiError';
import { getErrorType, isFeatureSuspendedError, isTokenExpiredError } from './serverError';

const isEmptyTokenError = (error: unknown) =>
  error instanceof ApiError &&
  error.cause instanceof Error &&
  error.cause.name === 'AccessTokenEmptyError';

/** Whoever has waited that long wants to be told, not to wait as long once more. */
const isTimeOut = (error: unknown) =>
  error instanceof ApiError && error.code === AxiosError.ECONNABORTED;

/**
 * Retries up to `count` times, unless asking again can't help. A call that fails over an expired token has
 * waited for a new one that couldn't be had.
 */
export const queryRetry =
  (count: number) =>
  (failureCount: number, error: unknown): boolean =>
    !isEmptyTokenError(error) &&
    !isFeatureSuspendedError(error) &&
    !isTimeOut(error) &&
    !isTokenExpiredError(error) &&
    getErrorType(error) !== 'not_found_error' &&
    failureCount < count;

/** Patient enough for a hiccup; whoever waits longer wants to be told. */
const retryDelay = (failureCount: number) => Math.min(500 * 2 ** failureCount, 2000);

/**
 * Keeps what has not changed the same object. What odd records add up to is no number, and never equals
 * itself: a screen would draw it anew without end. Such data counts as not loaded.
 */
function shareUnchanged(known: unknown, loaded: unknown): unknown {
  if (Number.isNaN(loaded)) throw new TypeError('The records hold no number');
  return replaceEqualDeep(known, loaded);
}

/**
 * The one cache of server data. Calls are made and fail without a network too, instead of waiting in
 * silence for its return: a screen can then say so, and a payment never goes out unexpectedly late.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      retry: queryRetry(2),
      retryDelay,
      networkMode: 'always',
      structuralSharing: shareUnchanged,
    },
    mutations: { networkMode: 'always' },
  },
});

const hasFailed = ({ state }: Pick<Query, 'state'>) => state.status === 'error';

/** Whoever presses one "try again" means all that has failed, also what would only show behind it. */
export const retryFailedLoads = (): Promise<void> =>
  queryClient.refetchQueries({ type: 'active', predicate: hasFailed }, { cancelRefetch: false });

const ASK_AGAIN_MS = 15_000;

/** Options for what a screen leaves out while it isn't known: nobody could press "try again" for it. */
export const untilKnown = {
  refetchInterval: (query: Pick<Query, 'state'>) => hasFailed(query) && ASK_AGAIN_MS,
};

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
