import type { InfiniteData, QueryClient, QueryKey } from '@tanstack/react-query';

import type { ApiBody } from '@/core/api/records/common';
import type { CommunityPage } from '@/core/api/records/community';

import { patchQueriesForGood } from './patchQueries';

export type CommunityPages<Item> = InfiniteData<ApiBody<CommunityPage<Item>>>;

/** Changes the items of every cached list whose key begins with `queryKey`; pages and cursors stay. */
export const patchCachedItems = <Item>(
  queryClient: QueryClient,
  queryKey: QueryKey,
  update: (items: Item[]) => Item[],
  patch = patchQueriesForGood<CommunityPages<Item>>,
): void =>
  patch(queryClient, queryKey, (list) => ({
    ...list,
    pages: list.pages.map((page) => ({
      ...page,
      data: { ...page.data, items: update(page.data.items) },
    })),
  }));

export const readCachedItems = <Item>(queryClient: QueryClient, queryKey: QueryKey): Item[] =>
  queryClient
    .getQueriesData<CommunityPages<Item>>({ queryKey })
    .flatMap(([, list]) => list?.pages.flatMap(({ data }) => data.items) ?? []);

export const withoutId =
  (id: number) =>
  <Item extends { id: number }>(items: Item[]) =>
    items.filter((item) => item.id !== id);
