import { useEffect, useRef } from 'react';

import { useTagNotification, type TagNotificationOption } from '@/ui/overlays';

/** Shows a toast, unless the last one was shown less than `throttleMs` ago. */
export function useThrottledToast(throttleMs = 1000): (toast: TagNotificationOption) => void {
  const { open } = useTagNotification();
  const pause = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  return (toast) => {
    if (pause.current !== undefined) return;
    open(toast);
    pause.current = setTimeout(() => {
      pause.current = undefined;
    }, throttleMs);
  };
}
