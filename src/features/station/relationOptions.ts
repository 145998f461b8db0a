import type { UseMutationOptions } from '@tanstack/react-query';

import type { ApiClient } from '@/core/api';

type Relation = ApiClient['relation'];

/** What callers may set on the mutation over one of the calls between two people. */
export type RelationOptions<Call extends keyof Relation> = Omit<
  UseMutationOptions<
    Awaited<ReturnType<Relation[Call]>>,
    Error,
    NonNullable<Parameters<Relation[Call]>[0]>
  >,
  'mutationFn'
>;
