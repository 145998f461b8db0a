import { useEffect, useEffectEvent, useState } from 'react';

import { useIsFocused } from '@/ui/hooks/useIsFocused';

/** What `read` gives now, and anew at each interval while the screen has the focus. */
export function useLiveValue<Value extends string | number>(
  read: () => Value,
  intervalMs: number,
): Value {
  const isFocused = useIsFocused();
  const [value, setValue] = useState(read);
  const update = useEffectEvent(() => setValue(read()));

  useEffect(() => {
    if (!isFocused) return undefined;
    update();
    const timer = setInterval(() => update(), intervalMs);
    return () => clearInterval(timer);
  }, [isFocused, intervalMs]);

  return value;
}
