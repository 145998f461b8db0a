import { useMutation } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';
import type { ProfileUpdate } from '@/core/api/records/profile';
import { useMyProfile } from '@/core/session';

/** Changes of the user's own profile; the cached one is fetched again after each. */
export function useProfileMutation() {
  const { apiClient } = useDataSource();
  const { refetch } = useMyProfile();

  const updateProfile = useMutation({
    meta: failureWords.byCaller,
    mutationFn: async (body: ProfileUpdate) => {
      try {
        const answer = await apiClient.profile.putProfile(body);
        void refetch();
        return answer;
      } catch (cause) {
        throw new Error('updateProfile error', { cause });
      }
    },
  });

  /** Proposes keywords that the lists lack. */
  const createResource = useMutation({
    meta: failureWords.none,
    mutationFn: (body: { keywords: string[] }) => apiClient.profile.postResource(body),
  });

  return { updateProfile, createResource };
}
