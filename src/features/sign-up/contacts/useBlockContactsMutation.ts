import { useMutation, useQueryClient } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';
import { reloadLists } from '@/people/lists/reloadLists';

/** Hides the user and the people behind phone numbers from each other. */
export function useBlockContactsMutation(onSuccess: () => void) {
  const { apiClient } = useDataSource();
  const cache = useQueryClient();
  return useMutation({
    mutationFn: apiClient.block.postBlockFriend,
    meta: failureWords.byCaller,
    onSuccess: () => {
      onSuccess();
      void reloadLists(cache);
    },
  });
}
