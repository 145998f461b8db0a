import { useState } from 'react';

import { sleep } from '@/core/sleep';

import { withinTimeLimit } from './withinTimeLimit';

/** Keeps the spinner in sight after the new data is in, so that the list doesn't jerk back. */
const SPINNER_REST = 300;

/** Pull-to-refresh: `handleRefresh` fails as `onRefetch` fails, after the spinner has stopped. */
export function useRefreshControl({ onRefetch }: { onRefetch: () => Promise<unknown> }) {
  const [isRefreshing, setIsRefreshing] = useState(false);

  const handleRefresh = () => {
    setIsRefreshing(true);
    return withinTimeLimit(onRefetch())
      .then(() => sleep(SPINNER_REST))
      .finally(() => setIsRefreshing(false));
  };

  return { isRefreshing, handleRefresh };
}
