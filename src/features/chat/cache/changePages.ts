import type { QueryClient, QueryKey } from '@tanstack/react-query';

/**
 * A page that is on its way will be put to the pages as they were when it was asked for, and undo a change
 * made meanwhile: it is made again then.
 */
export function changePages<Pages>(
  cache: QueryClient,
  queryKey: QueryKey,
  change: (pages: Pages) => Pages,
): void {
  cache.setQueryData<Pages>(queryKey, (pages) => pages && change(pages));
  const loading = cache.getQueryCache().find({ queryKey })?.promise;
  const changeAgain = () => changePages(cache, queryKey, change);
  void loading?.then(changeAgain, changeAgain);
}
