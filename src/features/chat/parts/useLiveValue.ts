import { useSyncExternalStore } from 'react';

import { useIsFocused } from '@/ui/hooks/useIsFocused';

/** What `read` gives now, and anew at each interval while the screen has the focus. */
export function useLiveValue<Value extends string | number>(
  read: () => Value,
  intervalMs: number,
): Value {
  const isFocused = useIsFocused();
  const watch = (onChange: () => void) => {
    if (!isFocused) return () => undefined;
    const timer = setInterval(onChange, intervalMs);
    return () => clearInterval(timer);
  };
  return useSyncExternalStore(watch, read);
}
