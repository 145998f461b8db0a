import { useState } from 'react';

import { sleep } from '@/core/sleep';

import { withinTimeLimit } from './withinTimeLimit';

type RefreshOptions = {
  onRefetch: () => Promise<unknown>;
  /** Keeps the spinner in sight after the new data is in, so that the list doesn't jerk back. */
  spinnerRest?: number;
};

/** Pull-to-refresh: `handleRefresh` fails as `onRefetch` fails, after the spinner has stopped. */
export function useRefreshControl({ onRefetch, spinnerRest = 300 }: RefreshOptions) {
  const [isRefreshing, setIsRefreshing] = useState(false);

  const handleRefresh = () => {
    setIsRefreshing(true);
    return withinTimeLimit(onRefetch())
      .then(() => sleep(spinnerRest))
      .finally(() => setIsRefreshing(false));
  };

  return { isRefreshing, handleRefresh };
}
