import type { UseQueryOptions } from '@tanstack/react-query';

/** What a caller may change about a query; what it asks for isn't among it. */
export type QueryChoices<Data, Selected = Data> = Omit<
  UseQueryOptions<Data, Error, Selected>,
  'queryKey' | 'queryFn'
>;

/** For what the server changes only after a write of the user's own, which then has it loaded anew. */
export const keptForTheRun = { staleTime: Infinity, gcTime: Infinity };
