import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';

import { useDataSource } from '@/core/api';

import { subscriptionQuery } from './storeQueries';
import { useSteadyQuery } from './useSteadyQuery';

/** The subscription that the server knows of. */
export function useSubscriptionStatus({ enabled }: { enabled: boolean }) {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const query = useSteadyQuery({ ...subscriptionQuery(apiClient), enabled });
  const { data, refetch } = query;
  const refetchSubscriptionStatus = useCallback(async () => {
    await refetch();
    const { queryKey } = subscriptionQuery(apiClient);
    return queryClient.getQueryData(queryKey)?.hasActiveSubscription ?? false;
  }, [refetch, queryClient, apiClient]);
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
