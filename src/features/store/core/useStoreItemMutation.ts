import { useMutation } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';

/** Has the server credit a purchase of points. */
export function useStoreItemMutation() {
  const { apiClient } = useDataSource();
  const { mutateAsync } = useMutation({
    mutationFn: apiClient.store.postItem,
    meta: failureWords.byCaller,
  });
  return { requestBackendPurchase: mutateAsync };
}
