import { useQuery } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { StationBody, StationEntry } from '@/core/api/records/relation';

import type { StationItem } from './stationItem';
import type { StationListName } from './stationLists';

type Options = {
  queryKey: StationListName;
  /** Fetches the first page, the only one that a short list has. */
  queryFn: () => Promise<StationBody>;
  convert: (entry: StationEntry) => StationItem;
  beforeRefetch?: () => void | Promise<void>;
};

/** One of the short lists on the station's tabs. */
export function useStationListQuery({ queryKey, queryFn, convert, beforeRefetch }: Options) {
  const query = useQuery({
    queryKey: createQueryKey(queryKey),
    queryFn,
  });

  return {
    query,
    items: query.data?.data.map(convert) ?? [],
    refetch: async (): Promise<void> => {
      await beforeRefetch?.();
      await query.refetch();
    },
  };
}
