import { useEffect } from 'react';

import { reportBugsnag } from '@/core/crash';

/** Each error once, however often the screen is drawn with it. */
export function useErrorReport(error: Error | null, context: string) {
  useEffect(() => {
    if (error) reportBugsnag(error, { values: { context } });
  }, [error, context]);
}
