import { useMutation, useQueryClient } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';
import type { MyProfileRecord, ProfileUpdate } from '@/core/api/records/profile';
import { useMyProfile } from '@/core/session';

import { changeOwnProfile, getOwnProfile, oneAfterAnother } from './ownProfile';

/** A change of a list is made to the server's profile, as it takes whole lists only. */
type ProfileChange = ProfileUpdate | ((newest?: MyProfileRecord) => ProfileUpdate);

/** Changes of the user's own profile; the cached one is fetched again after each. */
export function useProfileMutation() {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const { refetch } = useMyProfile();

  /** Another device, or window, may have changed it since this one has loaded it. */
  const loadNewest = async () => {
    try {
      return (await apiClient.profile.getProfileMe()).data.profile;
    } catch {
      return getOwnProfile(queryClient);
    }
  };

  const updateProfile = useMutation({
    meta: failureWords.byCaller,
    scope: oneAfterAnother,
    mutationFn: async (change: ProfileChange) => {
      const body = typeof change === 'function' ? change(await loadNewest()) : change;
      try {
        const answer = await apiClient.profile.putProfile(body);
        // The next change doesn't wait for the profile to come anew.
        changeOwnProfile(queryClient, (profile) => ({
          ...profile,
          property: { ...profile.property, ...body.property },
        }));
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
