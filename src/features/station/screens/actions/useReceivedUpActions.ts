import { openProfileCard } from '@/people/profile-card/openProfileCard';

import { useLikeFromRow } from '../../deeds/useLikeFromRow';
import { useRemoveFromList } from '../../deeds/useRemoveFromList';
import type { StationItem } from '../../lists/stationItem';

const onPress = ({ profileId }: StationItem) =>
  openProfileCard({ profile: { id: profileId }, from: 'station-receive-rating' });

/** What can be done with those who have rated the user up. */
export function useReceivedUpActions(onChange?: () => unknown) {
  const like = useLikeFromRow({ source: 'received_up', onLiked: onChange });
  const pass = useRemoveFromList('pass-received-up', onChange);
  return {
    onPress,
    onPressSendLike: (item: StationItem) => void like(item),
    onPressPass: (item: StationItem) => void pass(item),
  };
}
