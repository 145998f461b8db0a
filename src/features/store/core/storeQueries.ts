import { queryOptions } from '@tanstack/react-query';

import { createQueryKey, type ApiClient } from '@/core/api';
import { billing } from '@/platform/billing';

import { joinPacks, joinPlans } from './joinProducts';
import { CONSUMABLE_SKUS, SUBSCRIPTION_SKUS } from './productKinds';
import type { ConsumableCatalogue } from './types';

/** What is on sale is fetched once a run, and again only when somebody asks. */
const onceARun = { staleTime: Infinity, gcTime: Infinity };

export const packsQuery = ({ store }: ApiClient) =>
  queryOptions({
    queryKey: createQueryKey('ConsumableProductDetail'),
    queryFn: async (): Promise<ConsumableCatalogue> => {
      const [storeProducts, { data: server }] = await Promise.all([
        billing.fetchProducts(CONSUMABLE_SKUS),
        store.getStoreProduceItems(),
      ]);
      const { produceItems, banner, promotion } = server;
      return { products: joinPacks(storeProducts, produceItems), banner, promotion };
    },
    ...onceARun,
  });

export const plansQuery = ({ store }: ApiClient) =>
  queryOptions({
    queryKey: createQueryKey('SubscriptionProductDetail'),
    queryFn: async () => {
      const [storeSubscriptions, { data: plans }] = await Promise.all([
        billing.fetchSubscriptions(SUBSCRIPTION_SKUS),
        store.getStoreSubscriptionPlan(),
      ]);
      return { products: joinPlans(storeSubscriptions, plans) };
    },
    ...onceARun,
  });

/** What the user has of the things that are sold by number. */
export const balancesQuery = ({ store }: ApiClient) =>
  queryOptions({
    queryKey: createQueryKey('StoreBalances'),
    queryFn: async () => (await store.getStoreBalances()).data,
  });

/** The subscription that the server knows of. */
export const subscriptionQuery = ({ store }: ApiClient) =>
  queryOptions({
    queryKey: createQueryKey('StoreSubscriptionStatus'),
    queryFn: async () => (await store.getStoreSubscription()).data,
  });
