import { navigateToProfileCard } from '../../handlers/navigateToProfileCard';
import { useStationOptimisticRemoveHandler } from '../../handlers/useStationOptimisticRemoveHandler';
import { useStationSendLikeHandler } from '../../handlers/useStationSendLikeHandler';
import type { StationItem } from '../../lists/stationItem';
import type { EditableList, OnChange } from './rowActions';

const onPress = ({ profileId }: StationItem) =>
  navigateToProfileCard({ profileId, from: 'station-send-rating' });

/** What can be done with those whom the user has rated up. */
export function useSentUpActions(
  { remove, removeItemByProfileId }: EditableList<'remove'>,
  onChange?: OnChange,
) {
  const sendLike = useStationSendLikeHandler({
    path: 'sent_up',
    source: 'sent_up',
    removeItemByProfileId,
    onSuccess: onChange,
  });
  const removeUp = useStationOptimisticRemoveHandler({
    removeItemByProfileId,
    mutate: remove,
    interactionType: 'remove-send-rating',
    onSuccess: onChange,
  });
  return {
    onPress,
    onPressSendLike: (item: StationItem) => void sendLike(item),
    onPressRemove: (item: StationItem) => void removeUp(item),
  };
}
