/** The longest that a spinner waits for work: beyond the time-out of a call to the server. */
const TIME_LIMIT = 65_000;

/** Waits for the work, but not for ever: a call that never ends would leave its spinner turning. */
export async function withinTimeLimit(work: Promise<unknown>): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, TIME_LIMIT);
  });
  try {
    await Promise.race([work, limit]);
  } finally {
    clearTimeout(timer);
  }
}
