import { useMutation, useQueryClient } from '@tanstack/react-query';

import { QueryKey, useDataSource } from '@/core/api';

export function usePersonalityMutation() {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();
  const createPersonality = useMutation({
    /** Takes the name of a result, as the profile resource has it. */
    mutationFn: (name: string) => apiClient.profile.postPersonalityTest(name),
    onSuccess: () => {
      // The board opens some of its topics only to those who have a result.
      void queryClient.invalidateQueries({ queryKey: QueryKey.CommunityMetadata });
      void queryClient.invalidateQueries({ queryKey: QueryKey.CommunityUser });
    },
  });
  return { createPersonality };
}
