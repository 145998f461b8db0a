type Debounced<Args extends unknown[]> = ((...args: Args) => void) & {
  /** Makes a waiting call at once. */
  flush: () => void;
  /** Drops a waiting call. */
  cancel: () => void;
};

/** Calls `run` with the latest arguments once `ms` milliseconds have passed without a further call. */
export function debounce<Args extends unknown[]>(
  run: (...args: Args) => void,
  ms: number,
): Debounced<Args> {
  let waiting: { timer: ReturnType<typeof setTimeout>; args: Args } | undefined;

  const cancel = () => {
    clearTimeout(waiting?.timer);
    waiting = undefined;
  };
  const flush = () => {
    const args = waiting?.args;
    cancel();
    if (args) run(...args);
  };
  const call = (...args: Args) => {
    cancel();
    waiting = { timer: setTimeout(flush, ms), args };
  };
  return Object.assign(call, { flush, cancel });
}
