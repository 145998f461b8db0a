import { useMutation } from '@tanstack/react-query';

import { failureWords, useDataSource } from '@/core/api';

/** Creates the profile of a new user. */
export function usePostProfileMutation() {
  const { apiClient } = useDataSource();
  return useMutation({ mutationFn: apiClient.profile.postProfile, meta: failureWords.byCaller });
}
