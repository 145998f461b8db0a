import { useQuery } from '@tanstack/react-query';
import { useCallback, useMemo } from 'react';

import { useDataSource } from '@/core/api';

import { BOTTOM_SHEET_CONSUMABLE_SKUS } from './productKinds';
import { packsQuery } from './storeQueries';
import type { ConsumableProduct } from './types';

const none: ConsumableProduct[] = [];

/** The point packs on sale. */
export function useConsumableProductDetail({ enabled }: { enabled: boolean } = { enabled: false }) {
  const { apiClient } = useDataSource();
  const { data, isFetchedAfterMount, refetch } = useQuery({ ...packsQuery(apiClient), enabled });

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
