import { navigateToProfileCard } from '../../handlers/navigateToProfileCard';
import { useStationOptimisticRemoveHandler } from '../../handlers/useStationOptimisticRemoveHandler';
import { useStationSendLikeHandler } from '../../handlers/useStationSendLikeHandler';
import type { StationItem } from '../../lists/stationItem';
import type { EditableList, OnChange } from './rowActions';

const onPress = ({ profileId }: StationItem) =>
  navigateToProfileCard({ profileId, from: 'station-receive-rating' });

/** What can be done with those who have rated the user up. */
export function useReceivedUpActions(
  { pass, removeItemByProfileId }: EditableList<'pass'>,
  onChange?: OnChange,
) {
  const sendLike = useStationSendLikeHandler({
    path: 'received_up',
    source: 'received_up',
    removeItemByProfileId,
    onSuccess: onChange,
  });
  const passUp = useStationOptimisticRemoveHandler({
    removeItemByProfileId,
    mutate: pass,
    interactionType: 'pass-receive-rating',
    onSuccess: onChange,
  });
  return {
    onPress,
    onPressSendLike: (item: StationItem) => void sendLike(item),
    onPressPass: (item: StationItem) => void passUp(item),
  };
}
