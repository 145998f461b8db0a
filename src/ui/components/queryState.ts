import { getErrorType } from '@/core/api';

/** What a view has to know of a query. The whole result of `useQuery` fits. */
export type QueryState = {
  /** Neither data nor a failure yet. */
  isPending: boolean;
  /** There is no data, because loading it has failed. */
  isLoadingError: boolean;
  error: unknown;
  /** How often loading has been given up. */
  errorUpdateCount?: number;
  /** Never rejects: the state tells how it went. */
  refetch: () => Promise<unknown>;
};

/** There is nothing to show: loading has failed, or what had been loaded no longer exists. */
export const isUnavailable = ({ isLoadingError, error }: QueryState): boolean =>
  isLoadingError || getErrorType(error) === 'not_found_error';

export type DataQuery<Data> = QueryState & { data?: Data };

/** What a list has to know of a query; `useInfiniteQuery` and `useInfiniteList` give it. */
export type ListQuery = QueryState & {
  hasNextPage?: boolean;
  isFetchingNextPage?: boolean;
  /** The rows are there, but those that follow could not be loaded. */
  isFetchNextPageError?: boolean;
  fetchNextPage?: () => Promise<unknown>;
};

/** For the end of a list. After a failure only the user tries again: the list would do so without end. */
export function loadNextPage(query: ListQuery): void {
  if (query.hasNextPage && !query.isFetchingNextPage && !query.isFetchNextPageError)
    void query.fetchNextPage?.();
}

/** For rows that are there: the app brings them along, or they don't wait for others. */
export const rowsAtHand: ListQuery = {
  isPending: false,
  isLoadingError: false,
  error: null,
  refetch: () => Promise.resolve(),
};

type JoinedData<Queries extends readonly DataQuery<unknown>[]> = {
  -readonly [Index in keyof Queries]: Queries[Index] extends DataQuery<infer Data> ? Data : never;
};

/** For a view that needs several queries: it has data once all of them have, and fails as any of them fails. */
export function joinQueries<const Queries extends readonly DataQuery<unknown>[]>(
  ...queries: Queries
): DataQuery<JoinedData<Queries>> {
  const failed = queries.filter(({ isLoadingError }) => isLoadingError);
  const isPending = failed.length === 0 && queries.some((query) => query.isPending);
  const isComplete = failed.length === 0 && !isPending;
  return {
    isPending,
    isLoadingError: failed.length > 0,
    error: failed[0]?.error,
    data: isComplete ? (queries.map(({ data }) => data) as JoinedData<Queries>) : undefined,
    refetch: () => Promise.all(failed.map(({ refetch }) => refetch())),
  };
}

/**
 * For a page of lists that can do without each other. Those that have failed are offered like a next page
 * behind the others' rows; without rows the whole page has failed.
 */
export function joinLists(queries: readonly QueryState[], hasRows: boolean): ListQuery {
  const failed = queries.filter(({ isLoadingError }) => isLoadingError);
  const pending = queries.filter((query) => query.isPending);
  const isFirstLoad = pending.some(({ errorUpdateCount = 0 }) => errorUpdateCount === 0);
  const isPending = isFirstLoad || (pending.length > 0 && !hasRows);
  const hasFailed = failed.length > 0 && !isPending;
  const retry = () => Promise.all(failed.map(({ refetch }) => refetch()));
  return {
    isPending,
    isLoadingError: hasFailed && !hasRows,
    error: hasRows ? null : failed[0]?.error,
    refetch: retry,
    isFetchingNextPage: pending.length > 0 && !isPending,
    isFetchNextPageError: hasFailed && hasRows,
    fetchNextPage: retry,
  };
}
