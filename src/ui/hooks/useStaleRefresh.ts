import { useIsFocused as useScreenFocus } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { sleep } from '@/core/sleep';

import { withinTimeLimit } from './withinTimeLimit';

type StaleRefresh = {
  onStale: () => Promise<unknown>;
  /** Milliseconds away from the screen after which its content counts as old. */
  staleTime?: number;
  /** The placeholder shows at least this long, so that it doesn't flash. */
  minLoadingTime?: number;
};

const ONE_HOUR = 3_600_000;

/** Reloads a screen to which the user comes back after a long time, from elsewhere in the app or outside. */
export function useStaleRefresh({
  onStale,
  staleTime = ONE_HOUR,
  minLoadingTime = 1500,
}: StaleRefresh) {
  const isScreenFocused = useScreenFocus();
  const leftAt = useRef<number | undefined>(undefined);
  const [isStaleRefreshing, setIsStaleRefreshing] = useState(false);

  const leave = () => {
    leftAt.current ??= Date.now();
  };

  const comeBack = async () => {
    const since = leftAt.current;
    leftAt.current = undefined;
    if (since === undefined || Date.now() - since < staleTime) return;
    setIsStaleRefreshing(true);
    // A failed reload leaves the old content in place; the next long absence tries again.
    await Promise.allSettled([withinTimeLimit(onStale()), sleep(minLoadingTime)]);
    setIsStaleRefreshing(false);
  };

  const onFocus = useEffectEvent(comeBack);
  const onBlur = useEffectEvent(leave);
  useEffect(() => {
    if (!isScreenFocused) return;
    void onFocus();
    return () => onBlur();
  }, [isScreenFocused]);

  useAppForegroundBackground({
    onBackground: leave,
    onForeground: () => {
      if (isScreenFocused) void comeBack();
    },
  });

  return { isStaleRefreshing };
}
