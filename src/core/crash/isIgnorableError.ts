/** Messages of the HTTP client and of the browser for a call that never got an answer. */
const connectionFailures =
  /^(network error|network request failed|failed to fetch|load failed|timeout of \d+ms exceeded)$/i;

const abandonedCalls = ['AbortError', 'CanceledError'];

/** Lost connections and calls that the app itself gave up are everyday life, not faults. */
export function isIgnorableError(error: unknown): boolean {
  return (
    error instanceof Error &&
    (abandonedCalls.includes(error.name) || connectionFailures.test(error.message))
  );
}
