import {
  useInfiniteQuery,
  useQueryClient,
  type InfiniteData,
  type QueryKey,
} from '@tanstack/react-query';
import { useCallback, useLayoutEffect, useMemo, useRef } from 'react';

import { queryRetry } from '@/core/api';
import type { ListQuery } from '@/ui/components/queryState';

export type InfiniteListOptions<Page, Item, Cursor> = {
  queryKey: QueryKey;
  queryFn: (pageParam: Cursor | undefined) => Promise<Page>;
  /** Nothing when the page is the last one. */
  getNextPageParam: (lastPage: Page, pages: Page[]) => Cursor | null | undefined;
  extractItems: (pages: Page[]) => Item[];
  initialPageParam?: Cursor;
  enabled?: boolean;
  staleTime?: number;
  gcTime?: number;
  retry?: number;
};

type Pages<Page, Cursor> = InfiniteData<Page, Cursor | undefined>;

const FIVE_MINUTES = 300_000;
const nothing: never[] = [];

/**
 * An endless list out of the query cache. The record that it gives, and the items in it, stay the same
 * for as long as nothing in them changes, so that lists aren't drawn again without need.
 */
export function useInfiniteList<Page, Item, Cursor = undefined>(
  options: InfiniteListOptions<Page, Item, Cursor>,
) {
  const { queryKey, extractItems, getNextPageParam, initialPageParam } = options;
  const queryClient = useQueryClient();
  const {
    data: rawData,
    isLoading,
    isFetchedAfterMount,
    isFetching,
    isFetchingNextPage,
    isFetchNextPageError,
    hasNextPage,
    isPending,
    isLoadingError,
    error,
    errorUpdateCount,
    refetch,
    fetchNextPage,
  } = useInfiniteQuery<Page, Error, Pages<Page, Cursor>, QueryKey, Cursor | undefined>({
    queryKey,
    queryFn: ({ pageParam }) => options.queryFn(pageParam as Cursor | undefined),
    initialPageParam,
    getNextPageParam: (lastPage, pages) => getNextPageParam(lastPage, pages),
    enabled: options.enabled ?? false,
    staleTime: options.staleTime ?? 0,
    gcTime: options.gcTime ?? FIVE_MINUTES,
    retry: queryRetry(options.retry ?? 2),
  });

  const latest = useRef({ ...options, hasNextPage });
  useLayoutEffect(() => {
    latest.current = { ...options, hasNextPage };
  });

  /** Loads the first page and drops all others; fails as the load fails, and then changes nothing. */
  const handleRefetch = useCallback(async () => {
    const { queryKey: key, queryFn, initialPageParam: firstParam } = latest.current;
    const countEdits = () => queryClient.getQueryState(key)?.dataUpdateCount;
    const loadFirstPage = async () => {
      let edits: number | undefined;
      let firstPage: Page;
      // Whatever has been taken off the list meanwhile would come back with an answer from before.
      do {
        edits = countEdits();
        firstPage = await queryFn(firstParam);
      } while (edits !== countEdits());
      return firstPage;
    };
    // A page that is still loading would come in behind the dropped ones and bring them back.
    await queryClient.cancelQueries({ queryKey: key, exact: true });
    // A load of the cache's own: `changeLists` takes out whom the server doesn't know to be gone yet.
    await queryClient.fetchInfiniteQuery({
      queryKey: key,
      queryFn: loadFirstPage,
      initialPageParam: firstParam,
      pages: 1,
      getNextPageParam: () => undefined,
      retry: false,
      staleTime: 0,
    });
  }, [queryClient]);

  const handleFetchNextPage = useCallback(async () => {
    const { queryKey: key, hasNextPage: hasMore } = latest.current;
    if (!hasMore) return;
    // Lists ask for more several times while they reach their end: all get the one load.
    const { fetchStatus, fetchMeta } = queryClient.getQueryState(key) ?? {};
    const isUnderWay = fetchStatus === 'fetching' && fetchMeta?.fetchMore?.direction === 'forward';
    await fetchNextPage({ cancelRefetch: !isUnderWay });
  }, [queryClient, fetchNextPage]);

  const query = useMemo<Required<ListQuery>>(
    () => ({
      isPending,
      isLoadingError,
      error,
      errorUpdateCount,
      refetch,
      hasNextPage,
      isFetchingNextPage,
      isFetchNextPageError,
      fetchNextPage: handleFetchNextPage,
    }),
    [
      isPending,
      isLoadingError,
      error,
      errorUpdateCount,
      refetch,
      hasNextPage,
      isFetchingNextPage,
      isFetchNextPageError,
      handleFetchNextPage,
    ],
  );

  const pages = rawData?.pages;
  const items = useMemo<Item[]>(
    () => (pages ? extractItems(pages) : nothing),
    [pages, extractItems],
  );

  return useMemo(
    () => ({
      items,
      rawData,
      /** For `BasicFlatList`. */
      query,
      isLoading,
      isFetchedAfterMount,
      isFetching,
      isFetchingNextPage,
      hasNextPage,
      handleRefetch,
      handleFetchNextPage,
    }),
    [
      items,
      rawData,
      query,
      isLoading,
      isFetchedAfterMount,
      isFetching,
      isFetchingNextPage,
      hasNextPage,
      handleRefetch,
      handleFetchNextPage,
    ],
  );
}
