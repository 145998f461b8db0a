import { useState } from 'react';

/** When the server can't be reached, the list simply stays as it was. */
export function useStationPullToRefresh(refresh: () => Promise<unknown>) {
  const [isRefreshing, setIsRefreshing] = useState(false);

  const onRefresh = async () => {
    setIsRefreshing(true);
    await refresh().catch(() => undefined);
    setIsRefreshing(false);
  };

  return { isRefreshing, onRefresh };
}
