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
    const query = event.query as Query;
    if (!loads.has(query)) return;
    // A load that has begun since knows of the change, and of what may have been done after it.
    const isSame = loads.get(query) === query.promise;
    const isAnswer =
      event.type === 'updated' && event.action.type === 'success' && !event.action.manual;
    if (event.type === 'removed' || !isSame || query.state.fetchStatus === 'idle')
      loads.delete(query);
    if (loads.size === 0) stopListening();
    if (isSame && isAnswer) {
      queryClient.setQueryData<Data>(query.queryKey, (data) => data && patch(data));
    }
  });
}
