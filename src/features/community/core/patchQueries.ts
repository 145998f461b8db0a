import type { Query, QueryClient, QueryKey } from '@tanstack/react-query';

type Patch<Data> = (data: Data) => Data;

/** Changes all cached data whose key begins with `queryKey`. */
export const patchQueries = <Data>(
  queryClient: QueryClient,
  queryKey: QueryKey,
  patch: Patch<Data>,
): void => void queryClient.setQueriesData<Data>({ queryKey }, (data) => data && patch(data));

/**
 * As `patchQueries`, and so that it lasts: loads under way began before the server knew of the change, and
 * would undo it with their answers. `patch` therefore has to bear being applied twice.
 */
export function patchQueriesForGood<Data>(
  queryClient: QueryClient,
  queryKey: QueryKey,
  patch: Patch<Data>,
): void {
  const queries = queryClient.getQueryCache();
  const loads = new Map<Query, unknown>(
    queries.findAll({ queryKey, fetchStatus: 'fetching' }).map((query) => [query, query.promise]),
  );
  patchQueries(queryClient, queryKey, patch);
  if (loads.size === 0) return;

  const stopListening = queries.subscribe((event) => {
    if (event.type !== 'updated' || event.action.type !== 'success' || event.action.manual) return;
    const query = event.query as Query;
    // A load that has begun since knows of the change, and of what may have been done after it.
    if (loads.has(query) && loads.get(query) === query.promise) {
      queryClient.setQueryData<Data>(query.queryKey, (data) => data && patch(data));
    }
  });
  // Not when a query is idle: its observers and other patches tell of that before its answer is heard of here.
  void Promise.allSettled(loads.values()).then(stopListening);
}
