import { useMutation } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';

import type { RelationOptions } from '../relationOptions';

export function useCreateLikeSendMutation(options: RelationOptions<'postLikeSend'> = {}) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.relation.postLikeSend,
    meta: failureWords.byCaller,
    ...options,
  });
}

export function usePostLikeAcceptMutation(options: RelationOptions<'postLikeAccept'> = {}) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.relation.postLikeAccept,
    meta: failureWords.byCaller,
    ...options,
  });
}
