import { useMemo } from 'react';

import { useDataSource } from '@/core/api';

import { BOTTOM_SHEET_CONSUMABLE_SKUS } from './productKinds';
import { packsQuery } from './storeQueries';
import type { ConsumableProduct } from './types';
import { useSteadyQuery } from './useSteadyQuery';

const none: ConsumableProduct[] = [];

/** The point packs on sale. */
export function useConsumableProductDetail({ enabled }: { enabled: boolean }) {
  const { apiClient } = useDataSource();
  const query = useSteadyQuery({ ...packsQuery(apiClient), enabled });
  return useMemo(() => {
    const { products = none, banner, promotion } = query.data ?? {};
    const bottomSheetProducts = products.filter(({ iapItem }) =>
      BOTTOM_SHEET_CONSUMABLE_SKUS.includes(iapItem.id),
    );
    return { query, products, banner, promotion, bottomSheetProducts };
  }, [query]);
}
