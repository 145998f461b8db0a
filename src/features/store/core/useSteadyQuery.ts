import { useQuery, type QueryKey, type UseQueryOptions } from '@tanstack/react-query';
import { useMemo } from 'react';

import type { DataQuery } from '@/ui/components/queryState';

/** A query whose record stays the same until what it tells has changed. */
export function useSteadyQuery<Data, Key extends QueryKey>(
  options: UseQueryOptions<Data, Error, Data, Key>,
): DataQuery<Data> {
  const { data, isPending, isLoadingError, error, refetch } = useQuery(options);
  return useMemo(
    () => ({ data, isPending, isLoadingError, error, refetch }),
    [data, isPending, isLoadingError, error, refetch],
  );
}
