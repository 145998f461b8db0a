import { useQueryClient } from '@tanstack/react-query';

import { isAlreadyDoneError } from '@/people/refusals';

import type { StationItem } from '../lists/stationItem';
import { syncStationCachesOnInteraction } from '../sync/syncStationCachesOnInteraction';
import type { StationInteractionType } from '../sync/syncStationCachesOnInteraction';
import { useStationRefusalHandler } from './useStationRefusalHandler';

type Options = {
  removeItemByProfileId: (profileId: number) => () => void;
  mutate: (item: StationItem) => Promise<unknown>;
  interactionType: StationInteractionType;
  onSuccess?: (item: StationItem) => unknown;
};

/** Passes or deletes rows. Never fails: the row comes back when the server refuses. */
export function useStationOptimisticRemoveHandler({
  removeItemByProfileId,
  mutate,
  interactionType,
  onSuccess,
}: Options) {
  const queryClient = useQueryClient();
  const tellRefusal = useStationRefusalHandler();

  return async (item: StationItem): Promise<void> => {
    const { profileId } = item;
    const sync = () =>
      syncStationCachesOnInteraction(queryClient, { type: interactionType, profileId });
    const undo = removeItemByProfileId(profileId);
    try {
      await mutate(item);
    } catch (error) {
      if (isAlreadyDoneError(error)) return sync();
      undo();
      return tellRefusal(error);
    }
    sync();
    onSuccess?.(item);
  };
}
