import { useQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';

import { useDataSource } from '@/core/api';

import { comparePlans } from './joinProducts';
import { plansQuery } from './storeQueries';
import type { SubscriptionInfo, SubscriptionProduct } from './types';

const none: SubscriptionProduct[] = [];

type Options = { enabled: boolean; subscriptionInfo?: SubscriptionInfo | null };

/** The plans on sale, and how they stand to the one that the user has. */
export function useSubscriptionProductDetail(
  { enabled, subscriptionInfo }: Options = { enabled: false },
) {
  const { apiClient } = useDataSource();
  const { data, isFetchedAfterMount, refetch } = useQuery({ ...plansQuery(apiClient), enabled });

  const refetchProductDetail = useCallback(async () => (await refetch()).data, [refetch]);
  const products = data?.products ?? none;
  const planId = subscriptionInfo?.planId;
  const compared = useMemo(() => comparePlans(products, planId), [products, planId]);
  return useMemo(
    () => ({ products, ...compared, isFetchedAfterMount, refetchProductDetail }),
    [products, compared, isFetchedAfterMount, refetchProductDetail],
  );
}
