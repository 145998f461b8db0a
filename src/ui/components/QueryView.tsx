import type { ReactNode } from 'react';

import { getErrorType } from '@/core/api';

import { LoadingIndicator } from './LoadingIndicator';
import { MissingView } from './MissingView';
import { isUnavailable, type DataQuery, type QueryState } from './queryState';
import { StatusView } from './StatusView';

/** Why there is nothing to see, and what the user can do about it. */
export function FailedQueryView({ query }: { query: QueryState }) {
  return getErrorType(query.error) === 'not_found_error' ? (
    <MissingView />
  ) : (
    <StatusView.NetworkError onRetry={() => void query.refetch()} />
  );
}

export const LoadingQueryView = () => (
  <StatusView>
    <LoadingIndicator />
  </StatusView>
);

/** The data of joined queries is an array too, of a known length. */
type IsList<Data> = Data extends readonly unknown[]
  ? number extends Data['length']
    ? true
    : false
  : false;

type QueryViewProps<Data> = {
  query: DataQuery<Data>;
  /** In place of a spinner. */
  skeleton?: ReactNode;
  /** In place of the words for a failed call with their retry. */
  failed?: ReactNode;
  children: (data: Data) => ReactNode;
} & (IsList<Data> extends true
  ? { /** Says that the list has no entries. */ empty: ReactNode }
  : { empty?: undefined });

/**
 * Draws what a query has loaded, and until then what there is to say. Data at hand stays in sight when
 * loading it anew fails, unless the server says that they are gone. Several queries come as one with `joinQueries`.
 */
export function QueryView<Data>({
  query,
  skeleton,
  failed,
  empty,
  children,
}: QueryViewProps<Data>) {
  if (isUnavailable(query)) return failed ?? <FailedQueryView query={query} />;
  if (query.isPending) return skeleton ?? <LoadingQueryView />;
  if (Array.isArray(query.data) && query.data.length === 0) return empty;
  // A query may also have loaded that there is nothing.
  return children(query.data as Data);
}
