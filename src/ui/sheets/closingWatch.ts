/** Every movement of a sheet takes this long. */
export const SHEET_ANIMATION_MS = 250;

/** A sheet that has started to leave has gone by then. */
export const LATEST_END_MS = SHEET_ANIMATION_MS + 100;

/**
 * Reports the end of a sheet once, however it comes: the sheet view's own report can fail to come
 * when its content changes size on the way down.
 */
export function createClosingWatch() {
  let onClosed: (() => void) | undefined;
  let latestEnd: ReturnType<typeof setTimeout> | undefined;
  let hasClosed = false;

  const stopWaiting = () => {
    clearTimeout(latestEnd);
    latestEnd = undefined;
  };

  const closed = () => {
    stopWaiting();
    if (hasClosed) return;
    hasClosed = true;
    onClosed?.();
  };

  return {
    tell(listener: () => void) {
      onClosed = listener;
    },
    /** The sheet starts to leave. */
    leaving() {
      if (!hasClosed) latestEnd ??= setTimeout(closed, LATEST_END_MS);
    },
    /** The sheet moves to its open position, perhaps caught by the user on its way down. */
    opening() {
      stopWaiting();
      hasClosed = false;
    },
    closed,
    /** The sheet is no longer drawn. */
    stop: stopWaiting,
  };
}
