import { useCallback, useMemo } from 'react';

import { useDataSource } from '@/core/api';

import { subscriptionQuery } from './storeQueries';
import { useSteadyQuery } from './useSteadyQuery';

/** The subscription that the server knows of. */
export function useSubscriptionStatus({ enabled }: { enabled: boolean }) {
  const { apiClient } = useDataSource();
  const query = useSteadyQuery({ ...subscriptionQuery(apiClient), enabled });
  const { data, refetch } = query;
  const refetchSubscriptionStatus = useCallback(async () => void (await refetch()), [refetch]);
  return useMemo(
    () => ({
      statusQuery: query,
      isSubscribed: data?.hasActiveSubscription ?? false,
      subscriptionInfo: data?.subscription,
      refetchSubscriptionStatus,
    }),
    [query, data, refetchSubscriptionStatus],
  );
}
