import { useEffect, useEffectEvent } from 'react';

import { getAppState, watchAppState } from '@/platform/app-state';

type Watcher = { enabled?: boolean; onForeground?: () => void; onBackground?: () => void };

const isAway = (state: string) => state === 'background' || state === 'inactive';

/** The watcher goes on listening whatever its callbacks do. */
function run(callback?: () => void) {
  try {
    callback?.();
  } catch {
    // The caller's own affair: the next change must still be told.
  }
}

/** Tells when the app comes back to the front or leaves it. */
export function useAppForegroundBackground({
  enabled = true,
  onForeground,
  onBackground,
}: Watcher): void {
  const onChange = useEffectEvent((previous: string, next: string) => {
    if (isAway(previous) && next === 'active') run(onForeground);
    if (previous === 'active' && isAway(next)) run(onBackground);
  });

  useEffect(() => {
    if (!enabled) return;
    let last = getAppState();
    return watchAppState((next) => {
      const previous = last;
      last = next;
      onChange(previous, next);
    });
  }, [enabled]);
}
