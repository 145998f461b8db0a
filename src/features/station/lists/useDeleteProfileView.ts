import { useQueryClient } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { StationProfileView } from '@/core/api/records/relation';
import { isAlreadyDoneError } from '@/people/refusals';

/** Takes a visitor off the list. The row goes once the server's new list is in. */
export function useDeleteProfileView() {
  const { apiClient } = useDataSource();
  const queryClient = useQueryClient();

  const deleteProfileView = async ({
    targetProfileId,
  }: Pick<StationProfileView, 'targetProfileId'>): Promise<void> => {
    try {
      await apiClient.relation.deleteProfileView({ targetProfileId });
    } catch (error) {
      if (!isAlreadyDoneError(error)) throw error;
    }
    void queryClient.invalidateQueries({ queryKey: createQueryKey('StationProfileViewMore') });
    void queryClient.refetchQueries({ queryKey: createQueryKey('StationProfileView') });
  };

  return { deleteProfileView };
}
