import { useEffect } from 'react';

import { safeRouter } from '@/core/navigation/safeRouter';

/** Where addresses end that no route answers to. */
export function NotFoundScreen() {
  useEffect(() => {
    safeRouter.back();
  }, []);
  return null;
}
