import { navigateToProfileCard } from '../../handlers/navigateToProfileCard';
import { getReceivedLikeCreatedAt, logPassReceiveLike } from '../../handlers/receivedLike';
import { useStationAcceptLikeHandler } from '../../handlers/useStationAcceptLikeHandler';
import { useStationOptimisticRemoveHandler } from '../../handlers/useStationOptimisticRemoveHandler';
import type { StationItem } from '../../lists/stationItem';
import type { EditableList, OnChange } from './rowActions';

const onPress = (item: StationItem) =>
  navigateToProfileCard({
    profileId: item.profileId,
    from: 'station-receive-like',
    receivedCreatedAt: getReceivedLikeCreatedAt(item),
  });

/** What can be done with those who like the user. */
export function useReceivedLikeActions(
  { accept, pass, removeItemByProfileId }: EditableList<'accept' | 'pass'>,
  onChange?: OnChange,
  /** What analytics are told of where an accepted like came from. */
  resolveSource?: (item: StationItem) => string,
) {
  const acceptLike = useStationAcceptLikeHandler({
    accept,
    removeItemByProfileId,
    resolveSource,
    onSuccess: onChange,
  });
  const passLike = useStationOptimisticRemoveHandler({
    removeItemByProfileId,
    mutate: pass,
    interactionType: 'pass-receive-like',
    onSuccess: (item) => {
      logPassReceiveLike(item);
      onChange?.();
    },
  });
  return {
    onPress,
    onPressAcceptLike: (item: StationItem) => void acceptLike(item),
    onPressPass: (item: StationItem) => void passLike(item),
  };
}
