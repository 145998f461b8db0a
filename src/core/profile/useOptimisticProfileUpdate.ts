import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useRef } from 'react';

import { failureWords, useDataSource } from '@/core/api';
import type { MyProfileBody, MyProfileRecord, ProfileUpdate } from '@/core/api/records/profile';

import { changeOwnProfile, oneAfterAnother, profileKey } from './ownProfile';

type OptimisticProfileUpdate = {
  /** A list is sent as the newest profile shows it, with this change. */
  payload: ProfileUpdate | ((changed: MyProfileRecord) => ProfileUpdate);
  /**
   * Gives the cached profile as it will be once the server has taken the payload; also when it is so already.
   */
  apply: (profile: MyProfileRecord) => MyProfileRecord;
  /** Tells the user that the change was taken back. */
  onError: () => void;
};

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
    scope: oneAfterAnother,
    mutationFn: async ({ payload, apply }: OptimisticProfileUpdate) => {
      if (typeof payload !== 'function') return apiClient.profile.putProfile(payload);
      // A change before this one may have been refused, and taken this one back with it.
      const changed = changeOwnProfile(queryClient, apply)?.data.profile;
      if (!changed) throw new Error('There is no profile to change');
      return apiClient.profile.putProfile(payload(changed));
    },
    onMutate: async ({ apply }) => {
      isCacheUnsure.current ||= queryClient.isFetching({ queryKey: profileKey }) > 0;
      await queryClient.cancelQueries({ queryKey: profileKey });
      const previous = queryClient.getQueryData<MyProfileBody>(profileKey);
      const patched = changeOwnProfile(queryClient, apply);
      return { previous, patched };
    },
    onError: (_error, { onError }, context) => {
      const shown = queryClient.getQueryData<MyProfileBody>(profileKey);
      // Who has signed out meanwhile must not come back into the cache, which the next user reads.
      if (
        context?.previous &&
        shown &&
        shown.data.profile.userId === context.previous.data.profile.userId
      ) {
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
