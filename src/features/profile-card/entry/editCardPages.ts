import type { InfiniteData, QueryClient, QueryKey } from '@tanstack/react-query';

import type { ApiBody } from '@/core/api/records/common';

type PersonCard = { profileId: number };

/** Changes the people of a cached list. One that has gone meanwhile stays away, as an empty one would say that nobody is there. */
export function editCardPages<Card extends PersonCard>(
  cache: QueryClient,
  queryKey: QueryKey,
  edit: (cards: Card[], page: number) => Card[],
): void {
  const cached = cache.getQueryData<InfiniteData<ApiBody<{ cards: Card[] }>>>(queryKey);
  if (!cached) return;
  // A load that began before would bring back the people as they were.
  void cache.cancelQueries({ queryKey, exact: true });
  cache.setQueryData(queryKey, {
    ...cached,
    pages: cached.pages.map((page, index) => ({
      ...page,
      data: { ...page.data, cards: edit(page.data.cards, index) },
    })),
  });
}

/** Takes a person out of all lists whose keys begin like this. */
export function removeFromCardLists(
  cache: QueryClient,
  listsKey: QueryKey,
  profileId: number,
): void {
  for (const { queryKey } of cache.getQueryCache().findAll({ queryKey: listsKey }))
    editCardPages(cache, queryKey, (cards) => cards.filter((card) => card.profileId !== profileId));
}
