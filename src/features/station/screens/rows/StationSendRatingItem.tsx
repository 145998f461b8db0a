import { useTranslation } from 'react-i18next';

import { useSession } from '@/core/session';

import { getStationMutualHighRating } from '../../deeds/getStationMutualHighRating';
import type { StationItem } from '../../lists/stationItem';
import { StationListItem } from './StationListItem';

type StationSendRatingItemProps = {
  item: StationItem;
  onPress: (item: StationItem) => void;
  onPressSendLike: (item: StationItem) => void;
  onPressRemove: (item: StationItem) => void;
};

/** Somebody whom the user has rated up. */
export function StationSendRatingItem({
  item,
  onPress,
  onPressSendLike,
  onPressRemove,
}: StationSendRatingItemProps) {
  const { t } = useTranslation();
  const { userId } = useSession();
  return (
    <StationListItem
      item={item}
      isShowMutualHighRatingTag={getStationMutualHighRating(item, userId)}
      primaryButtonLabel={t('친구 신청.t')}
      secondaryButtonLabel={t('삭제.t')}
      onPress={() => onPress(item)}
      onPressPrimaryButton={() => onPressSendLike(item)}
      onPressSecondaryButton={() => onPressRemove(item)}
    />
  );
}
