import type { QueryKey } from '@tanstack/react-query';

import type { ApiBody } from '@/core/api/records/common';
import type { CommunityPage } from '@/core/api/records/community';
import { useInfiniteList } from '@/ui/hooks/useInfiniteList';

export type PagedChoices = {
  /** Default: true. */
  enabled?: boolean;
  staleTime?: number;
  gcTime?: number;
};

type Page<Item> = ApiBody<CommunityPage<Item>>;

/** Where a page begins: each list uses what it is ordered by. */
type Cursor = { lastId?: number; lastFeedScore?: number; lastUpdatedAt?: string };

type PagedSource<Item> = PagedChoices & {
  queryKey: QueryKey;
  /** Without a cursor: the first page. */
  loadPage: (cursor: Cursor | undefined) => Promise<Page<Item>>;
  cursorAfter: (lastItem: Item) => Cursor;
};

const itemsOf = <Item>(pages: Page<Item>[]) => pages.flatMap(({ data }) => data.items);

/** One of the community's endless lists. */
export function useCommunityPages<Item>({
  queryKey,
  loadPage,
  cursorAfter,
  enabled = true,
  staleTime,
  gcTime,
}: PagedSource<Item>) {
  const { items, rawData, ...list } = useInfiniteList<Page<Item>, Item, Cursor>({
    queryKey,
    queryFn: loadPage,
    getNextPageParam: ({ data }) => {
      const lastItem = data.items.at(-1);
      return data.hasNext && lastItem ? cursorAfter(lastItem) : undefined;
    },
    extractItems: itemsOf,
    enabled,
    staleTime,
    gcTime,
  });
  return {
    data: items,
    query: list.query,
    isLoading: list.isLoading,
    isFetching: list.isFetching,
    isFetchingNextPage: list.isFetchingNextPage,
    hasNextPage: list.hasNextPage,
    handleRefetch: list.handleRefetch,
    handleFetchNextPage: list.handleFetchNextPage,
    /** Of the whole list, where the server counts it. */
    totalCount: rawData?.pages.at(-1)?.data.totalCount ?? 0,
  };
}
