import { useQuery, useQueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { StationBody, StationEntry } from '@/core/api/records/relation';

import { removeFromList } from '../sync/removeWithUndo';
import type { StationListName } from '../sync/stationLists';
import type { StationItem } from './stationItem';

type Options = {
  queryKey: StationListName;
  /** Fetches the first page, the only one that a short list has. */
  queryFn: () => Promise<StationBody>;
  convert: (entry: StationEntry) => StationItem;
  beforeRefetch?: () => void | Promise<void>;
};

/** One of the short lists on the station's tabs. */
export function useStationListQuery({ queryKey, queryFn, convert, beforeRefetch }: Options) {
  const queryClient = useQueryClient();
  const key = createQueryKey(queryKey);
  const query = useQuery({ queryKey: key, queryFn });

  return {
    query,
    items: query.data?.data.map(convert) ?? [],
    refetch: async (): Promise<void> => {
      await beforeRefetch?.();
      await query.refetch();
    },
    /** Returns the undo. */
    removeItemByProfileId: (profileId: number) => removeFromList(queryClient, key, profileId),
  };
}
