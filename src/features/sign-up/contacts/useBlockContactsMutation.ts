import { useMutation } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';

/** Hides the user and the people behind phone numbers from each other. */
export function useBlockContactsMutation(onSuccess: () => void) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.block.postBlockFriend,
    meta: failureWords.byCaller,
    onSuccess,
  });
}
