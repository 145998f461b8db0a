import { openProfileCard } from '@/people/profile-card/openProfileCard';

import { useSparkFromRow } from '../../deeds/useLikeFromRow';
import { useRemoveFromList } from '../../deeds/useRemoveFromList';
import type { StationItem } from '../../lists/stationItem';

const onPress = ({ profileId }: StationItem) =>
  openProfileCard({ profile: { id: profileId }, from: 'station-send-like' });

/** What can be done with those whom the user has sent a like. */
export function useSentLikeActions(onChange?: () => unknown) {
  const spark = useSparkFromRow();
  const remove = useRemoveFromList('delete-sent-like', onChange);
  return {
    onPress,
    onPressSendSpecialLike: (item: StationItem) => void spark(item),
    onPressRemove: (item: StationItem) => void remove(item),
  };
}
