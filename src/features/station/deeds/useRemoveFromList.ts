import { useDataSource } from '@/core/api';
import type { ApiClient } from '@/core/api';
import type { StationEntry } from '@/core/api/records/relation';
import { useDeed } from '@/people/deeds/useDeed';

import type { StationItem } from '../lists/stationItem';

type Relation = ApiClient['relation'];

/** What a row stands for, and the call that takes it off the user's list. */
const removals = {
  'pass-received-like': [
    ({ likes }: StationEntry) => likes?.[0],
    ({ deleteStationReceiveLike }: Relation) => deleteStationReceiveLike,
  ],
  'pass-received-up': [
    ({ ratings }: StationEntry) => ratings?.[0],
    ({ deleteStationReceiveRating }: Relation) => deleteStationReceiveRating,
  ],
  'delete-sent-like': [
    ({ likes }: StationEntry) => likes?.[0],
    ({ deleteStationSendLike }: Relation) => deleteStationSendLike,
  ],
  'delete-sent-up': [
    ({ ratings }: StationEntry) => ratings?.[0],
    ({ deleteStationSendRating }: Relation) => deleteStationSendRating,
  ],
} as const;

/** Passes or deletes rows. */
export function useRemoveFromList(
  deed: keyof typeof removals,
  onRemoved?: (item: StationItem) => unknown,
) {
  const { apiClient } = useDataSource();
  const carryOut = useDeed();
  const [find, pickCall] = removals[deed];

  return async (item: StationItem): Promise<void> => {
    const entry = find(item.originData);
    const outcome = await carryOut({ deed, profileId: item.profileId }, async () => {
      // A row without a like or rating of its own has nothing on the server that could go.
      if (entry) await pickCall(apiClient.relation)({ id: entry.id });
    });
    if (outcome === 'done') onRemoved?.(item);
  };
}
