import { openProfileCard } from '@/people/profile-card/openProfileCard';

import { getReceivedLikeCreatedAt, logPassReceiveLike } from '../../deeds/receivedLike';
import { useAcceptFromRow } from '../../deeds/useAcceptFromRow';
import { useRemoveFromList } from '../../deeds/useRemoveFromList';
import type { StationItem } from '../../lists/stationItem';

const onPress = (item: StationItem) =>
  openProfileCard({
    profile: { id: item.profileId },
    from: 'station-receive-like',
    receivedCreatedAt: getReceivedLikeCreatedAt(item),
  });

/** What can be done with those who like the user. `onChange` fills the place of who has gone. */
export function useReceivedLikeActions(
  onChange?: () => unknown,
  /** What analytics are told of where an accepted like came from. */
  resolveSource?: (item: StationItem) => string,
) {
  const accept = useAcceptFromRow({ resolveSource, onAccepted: onChange });
  const pass = useRemoveFromList('pass-received-like', (item) => {
    logPassReceiveLike(item);
    onChange?.();
  });
  return {
    onPress,
    onPressAcceptLike: (item: StationItem) => void accept(item),
    onPressPass: (item: StationItem) => void pass(item),
  };
}
