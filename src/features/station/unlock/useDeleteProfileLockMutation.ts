import { useMutation } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';

import type { RelationOptions } from '../relationOptions';

export function useDeleteProfileLockMutation(options: RelationOptions<'deleteProfileLock'> = {}) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.relation.deleteProfileLock,
    meta: failureWords.byCaller,
    ...options,
  });
}
