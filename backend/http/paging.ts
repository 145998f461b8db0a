/** One page of a list that is asked for by page number, counted from 1. */
export function pageOf<Item>(items: readonly Item[], page: number, size: number) {
  const start = (Math.max(1, page) - 1) * size;
  return { items: items.slice(start, start + size), hasNext: items.length > start + size };
}

/** The items behind the one that the last page ended with; all of them when there is none. */
export function pageAfter<Item>(
  items: readonly Item[],
  isLast: ((item: Item) => boolean) | undefined,
  size: number,
) {
  const start = isLast === undefined ? 0 : items.findIndex(isLast) + 1;
  // An item that has gone meanwhile ends the list rather than starting it again.
  const rest = isLast !== undefined && start === 0 ? [] : items.slice(start);
  return { items: rest.slice(0, size), hasNext: rest.length > size };
}
