import { openProfileCard } from '@/people/profile-card/openProfileCard';

import { useLikeFromRow } from '../../deeds/useLikeFromRow';
import { useRemoveFromList } from '../../deeds/useRemoveFromList';
import type { StationItem } from '../../lists/stationItem';

const onPress = ({ profileId }: StationItem) =>
  openProfileCard({ profile: { id: profileId }, from: 'station-send-rating' });

/** What can be done with those whom the user has rated up. */
export function useSentUpActions(onChange?: () => unknown) {
  const like = useLikeFromRow({ source: 'sent_up', onLiked: onChange });
  const remove = useRemoveFromList('delete-sent-up', onChange);
  return {
    onPress,
    onPressSendLike: (item: StationItem) => void like(item),
    onPressRemove: (item: StationItem) => void remove(item),
  };
}
