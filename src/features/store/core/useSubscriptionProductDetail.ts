import { useMemo } from 'react';

import { useDataSource } from '@/core/api';

import { comparePlans } from './joinProducts';
import { plansQuery } from './storeQueries';
import type { SubscriptionInfo, SubscriptionProduct } from './types';
import { useSteadyQuery } from './useSteadyQuery';

const none: SubscriptionProduct[] = [];

type Options = { enabled: boolean; subscriptionInfo?: SubscriptionInfo | null };

/** The plans on sale, and how they stand to the one that the user has. */
export function useSubscriptionProductDetail({ enabled, subscriptionInfo }: Options) {
  const { apiClient } = useDataSource();
  const query = useSteadyQuery({ ...plansQuery(apiClient), enabled });
  const products = query.data?.products ?? none;
  const planId = subscriptionInfo?.planId;
  return useMemo(
    () => ({ plansQuery: query, products, ...comparePlans(products, planId) }),
    [query, products, planId],
  );
}
