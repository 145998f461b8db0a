import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { createQueryKey, failureWords, useDataSource } from '@/core/api';
import type { MyProfileBody, MyProfileRecord, ProfileUpdate } from '@/core/api/records/profile';

type OptimisticProfileUpdate = {
  payload: ProfileUpdate;
  /** Gives the cached profile as it will be once the server has taken the payload. */
  apply: (profile: MyProfileRecord) => MyProfileRecord;
  /** Tells the user that the change was taken back. */
  onError: () => void;
};

const profileKey = createQueryKey('MyProfile');
const mutationKey = ['optimisticProfileUpdate'];

/**
 * Shows a change of the user's own profile before the server has taken it, and takes it back when the
 * server refuses. The function stays the same for the life of its screen.
 */
export function useOptimisticProfileUpdate(): (update: OptimisticProfileUpdate) => void {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  /**
   * The server may know more: a fetch has made way for a change, or a refused change has been taken back
   * together with a later one.
   */
  const isCacheUnsure = useRef(false);

  const { mutate } = useMutation({
    mutationKey,
    meta: failureWords.byCaller,
    mutationFn: ({ payload }: OptimisticProfileUpdate) => apiClient.profile.putProfile(payload),
    onMutate: async ({ apply }) => {
      isCacheUnsure.current ||= queryClient.isFetching({ queryKey: profileKey }) > 0;
      await queryClient.cancelQueries({ queryKey: profileKey });
      const previous = queryClient.getQueryData<MyProfileBody>(profileKey);
      const patched =
        previous &&
        queryClient.setQueryData<MyProfileBody>(profileKey, {
          ...previous,
          data: { ...previous.data, profile: apply(previous.data.profile) },
        });
      return { previous, patched };
    },
    onError: (_error, { onError }, context) => {
      const shown = queryClient.getQueryData<MyProfileBody>(profileKey);
      // Who has signed out meanwhile must not come back into the cache, which the next user reads.
      if (context?.previous && shown?.data.user.id === context.previous.data.user.id) {
        isCacheUnsure.current ||= shown !== context.patched;
        queryClient.setQueryData(profileKey, context.previous);
      }
      onError();
    },
    onSettled: () => {
      const isLast = queryClient.isMutating({ mutationKey }) === 1;
      if (!isLast || !isCacheUnsure.current) return;
      isCacheUnsure.current = false;
      void queryClient.invalidateQueries({ queryKey: profileKey });
    },
  });
  return mutate;
}
