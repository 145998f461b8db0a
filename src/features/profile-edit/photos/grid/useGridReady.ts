import { useEffect, useState } from 'react';

const LONGEST_WAIT_MS = 500;

/** The draggable grid measures itself, so it waits until the screen has come to rest. */
export function useGridReady() {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), LONGEST_WAIT_MS);
    // Safari has no such call; there the timer alone decides.
    const rest = globalThis.requestIdleCallback?.(() => setIsReady(true));
    return () => {
      clearTimeout(timer);
      if (rest !== undefined) cancelIdleCallback(rest);
    };
  }, []);

  return isReady;
}
