import { useQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';

import { createQueryKey, useDataSource } from '@/core/api';
import { billing } from '@/platform/billing';

import { comparePlans, joinPlans } from './joinProducts';
import { SUBSCRIPTION_SKUS } from './productKinds';
import type { SubscriptionInfo, SubscriptionProduct } from './types';

const none: SubscriptionProduct[] = [];

type Options = { enabled: boolean; subscriptionInfo?: SubscriptionInfo | null };

/** The plans on sale, and how they stand to the one that the user has. */
export function useSubscriptionProductDetail(
  { enabled, subscriptionInfo }: Options = { enabled: false },
) {
  const { apiClient } = useDataSource();
  const { data, isFetchedAfterMount, refetch } = useQuery({
    queryKey: createQueryKey('SubscriptionProductDetail'),
    queryFn: async () => {
      const [storeSubscriptions, { data: plans }] = await Promise.all([
        billing.fetchSubscriptions(SUBSCRIPTION_SKUS),
        apiClient.store.getStoreSubscriptionPlan(),
      ]);
      return { products: joinPlans(storeSubscriptions, plans) };
    },
    enabled,
    staleTime: Infinity,
    gcTime: Infinity,
  });

  const refetchProductDetail = useCallback(async () => (await refetch()).data, [refetch]);
  const products = data?.products ?? none;
  const planId = subscriptionInfo?.planId;
  const compared = useMemo(() => comparePlans(products, planId), [products, planId]);
  return useMemo(
    () => ({ products, ...compared, isFetchedAfterMount, refetchProductDetail }),
    [products, compared, isFetchedAfterMount, refetchProductDetail],
  );
}
