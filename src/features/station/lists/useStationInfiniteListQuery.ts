import { useQueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';
import type { StationBody } from '@/core/api/records/relation';
import { untilChangesAreAnswered } from '@/people/lists/changeLists';
import type { StationPages } from '@/people/lists/listsOfPeople';
import { useInfiniteList } from '@/ui/hooks/useInfiniteList';

import type { StationMoreListName } from './stationLists';

export type StationListPage = StationBody;

type Options<Item, Cursor> = {
  queryKey: StationMoreListName;
  queryFn: (pageParam: Cursor | undefined) => Promise<StationListPage>;
  /** Nothing when the list ends with the last page. */
  getNextPageParam: (lastPage: StationListPage, pages: StationListPage[]) => Cursor | undefined;
  /** Keep it the same function, or the rows are made anew at every drawing. */
  extractItems: (pages: StationListPage[]) => Item[];
};

/** One of the station's full lists. */
export function useStationInfiniteListQuery<Item, Cursor = undefined>({
  queryKey,
  ...options
}: Options<Item, Cursor>) {
  const queryClient = useQueryClient();
  const key = createQueryKey(queryKey);
  const list = useInfiniteList({ ...options, queryKey: key, enabled: true });

  /** People who have left the list let others move up, whom a page that is asked for then leaves out. */
  const closeGap = async () => {
    const pages = queryClient.getQueryData<StationPages>(key)?.pages ?? [];
    if (!pages.some(({ hasGap }) => hasGap)) return;
    await untilChangesAreAnswered(queryClient, queryKey);
    await queryClient.refetchQueries({ queryKey: key, exact: true }, { cancelRefetch: false });
  };

  const fetchNextPage = async () => {
    await closeGap();
    await list.handleFetchNextPage();
    // Somebody may have left while it was loading.
    await closeGap();
  };

  return {
    items: list.items,
    rawData: list.rawData,
    query: { ...list.query, fetchNextPage },
    /** Loads the first page anew and lets go of the others. */
    refresh: list.handleRefetch,
  };
}
