import { useMutation } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';

import type { RelationOptions } from '../relationOptions';

/** Tells the server that the user has opened somebody's profile. */
export function useUpdateProfileViewMutation(options: RelationOptions<'putProfileView'> = {}) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.relation.putProfileView,
    meta: failureWords.none,
    ...options,
  });
}
