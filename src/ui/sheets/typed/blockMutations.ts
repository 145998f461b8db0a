import { useMutation, type UseMutationOptions } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';
import type { BlockFriendRequest, BlockRequest } from '@/core/api/groups/block';

type Options<Request> = Omit<UseMutationOptions<unknown, Error, Request>, 'mutationFn'>;

/** Blocks one profile. */
export function useCreateBlockMutation(options?: Options<BlockRequest>) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.block.postBlock,
    meta: failureWords.byCaller,
    ...options,
  });
}

/** Blocks the people behind the user's contacts. */
export function useCreateBlockFriendMutation(options?: Options<BlockFriendRequest>) {
  const { apiClient } = useDataSource();
  return useMutation({
    mutationFn: apiClient.block.postBlockFriend,
    meta: failureWords.byCaller,
    ...options,
  });
}
