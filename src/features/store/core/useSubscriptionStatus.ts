import { useQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';

import { useDataSource } from '@/core/api';

import { subscriptionQuery } from './storeQueries';

/** The subscription that the server knows of. */
export function useSubscriptionStatus({ enabled }: { enabled: boolean } = { enabled: false }) {
  const { apiClient } = useDataSource();
  const { data, isFetchedAfterMount, refetch } = useQuery({
    ...subscriptionQuery(apiClient),
    enabled,
  });

  const refetchSubscriptionStatus = useCallback(async () => (await refetch()).data, [refetch]);
  const isSubscribed = data?.hasActiveSubscription ?? false;
  const subscriptionInfo = data?.subscription;
  return useMemo(
    () => ({ isSubscribed, subscriptionInfo, isFetchedAfterMount, refetchSubscriptionStatus }),
    [isSubscribed, subscriptionInfo, isFetchedAfterMount, refetchSubscriptionStatus],
  );
}

export type SubscriptionStatusRecord = ReturnType<typeof useSubscriptionStatus>;
