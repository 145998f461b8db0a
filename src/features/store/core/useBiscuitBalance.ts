import { useQuery } from '@tanstack/react-query';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { useDataSource } from '@/core/api';
import type { StoreBalance } from '@/core/api/records/store';

import { balancesQuery } from './storeQueries';

const sumPoints = (balances: StoreBalance[]) =>
  balances
    .filter(({ category }) => category === 'point')
    .reduce((sum, { balance }) => sum + balance, 0);

/**
 * How many biscuits the user has. A purchase changes the number on all screens at once (`creditPurchase.ts`);
 * what was spent or earned shows when the screen comes to the front again.
 */
export function useBiscuitBalance() {
  const { apiClient } = useDataSource();
  const query = useQuery({
    ...balancesQuery(apiClient),
    select: sumPoints,
    // The focus does it, also at the first time.
    refetchOnMount: false,
  });
  const { refetch } = query;
  useFocusEffect(useCallback(() => void refetch(), [refetch]));
  return query;
}
