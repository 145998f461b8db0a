/** One page of a list that is asked for by page number, counted from 1. */
export function pageOf<Item>(items: readonly Item[], page: number, size: number) {
  const start = (Math.max(1, page) - 1) * size;
  return { items: items.slice(start, start + size), hasNext: items.length > start + size };
}

/** The items behind the one that the last page ended with, `lastId`; the first ones without it. */
export function pageAfter<Item>(
  items: readonly Item[],
  { lastId, limit }: { lastId?: number; limit: number },
  idOf: (item: Item) => number,
) {
  const start = lastId === undefined ? 0 : items.findIndex((item) => idOf(item) === lastId) + 1;
  // An item that has gone meanwhile ends the list rather than starting it again.
  const rest = lastId !== undefined && start === 0 ? [] : items.slice(start);
  return { items: rest.slice(0, limit), hasNext: rest.length > limit };
}
