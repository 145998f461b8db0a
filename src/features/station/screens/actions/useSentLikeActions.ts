import { navigateToProfileCard } from '../../handlers/navigateToProfileCard';
import { useStationOptimisticRemoveHandler } from '../../handlers/useStationOptimisticRemoveHandler';
import { useStationResendSpecialLikeHandler } from '../../handlers/useStationResendSpecialLikeHandler';
import type { StationItem } from '../../lists/stationItem';
import type { EditableList, OnChange } from './rowActions';

const onPress = ({ profileId }: StationItem) =>
  navigateToProfileCard({ profileId, from: 'station-send-like' });

/** What can be done with those whom the user has sent a like. */
export function useSentLikeActions(
  { remove, removeItemByProfileId }: EditableList<'remove'>,
  onChange?: OnChange,
) {
  const sendSpark = useStationResendSpecialLikeHandler();
  const removeLike = useStationOptimisticRemoveHandler({
    removeItemByProfileId,
    mutate: remove,
    interactionType: 'remove-send-like',
    onSuccess: onChange,
  });
  return {
    onPress,
    onPressSendSpecialLike: (item: StationItem) => void sendSpark(item),
    onPressRemove: (item: StationItem) => void removeLike(item),
  };
}
