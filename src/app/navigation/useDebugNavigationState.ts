import type { useNavigationContainerRef } from 'expo-router';
import { useEffect } from 'react';

import { formatNavTree } from './formatNavTree';

/** Writes to the development log which screens lie on each other, whenever that changes. */
export function useDebugNavigationState(
  container: ReturnType<typeof useNavigationContainerRef>,
): void {
  useEffect(() => {
    if (!__DEV__) return undefined;
    return container.current?.addListener('state', ({ data }) => {
      // eslint-disable-next-line no-console -- the log is what this is for
      console.debug(formatNavTree(data.state));
    });
  }, [container]);
}
