import { useQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';

import { createQueryKey, useDataSource } from '@/core/api';
import { billing } from '@/platform/billing';

import { joinPacks } from './joinProducts';
import { BOTTOM_SHEET_CONSUMABLE_SKUS, CONSUMABLE_SKUS } from './productKinds';
import type { ConsumableCatalogue, ConsumableProduct } from './types';

const none: ConsumableProduct[] = [];

/** The point packs on sale. They are fetched once a run, and again only when somebody asks. */
export function useConsumableProductDetail({ enabled }: { enabled: boolean } = { enabled: false }) {
  const { apiClient } = useDataSource();
  const { data, isFetchedAfterMount, refetch } = useQuery({
    queryKey: createQueryKey('ConsumableProductDetail'),
    queryFn: async (): Promise<ConsumableCatalogue> => {
      const [storeProducts, { data: server }] = await Promise.all([
        billing.fetchProducts(CONSUMABLE_SKUS),
        apiClient.store.getStoreProduceItems(),
      ]);
      const { produceItems, banner, promotion } = server;
      return { products: joinPacks(storeProducts, produceItems), banner, promotion };
    },
    enabled,
    staleTime: Infinity,
    gcTime: Infinity,
  });

  const refetchProductDetail = useCallback(async () => (await refetch()).data, [refetch]);
  return useMemo(() => {
    const products = data?.products ?? none;
    return {
      products,
      banner: data?.banner,
      promotion: data?.promotion,
      bottomSheetProducts: products.filter(({ iapItem }) =>
        BOTTOM_SHEET_CONSUMABLE_SKUS.includes(iapItem.id),
      ),
      isFetchedAfterMount,
      refetchProductDetail,
    };
  }, [data, isFetchedAfterMount, refetchProductDetail]);
}
