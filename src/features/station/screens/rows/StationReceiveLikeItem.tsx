import { useTranslation } from 'react-i18next';

import type { StationItem } from '../../lists/stationItem';
import { StationListItem } from './StationListItem';

type StationReceiveLikeItemProps = {
  item: StationItem;
  onPress: (item: StationItem) => void;
  onPressAcceptLike: (item: StationItem) => void;
  onPressPass: (item: StationItem) => void;
};

/** Somebody who likes the user. */
export function StationReceiveLikeItem({
  item,
  onPress,
  onPressAcceptLike,
  onPressPass,
}: StationReceiveLikeItemProps) {
  const { t } = useTranslation();
  return (
    <StationListItem
      item={item}
      createdAt={item.originData.likes?.[0]?.createdAt}
      primaryButtonLabel={t('수락하기.t')}
      secondaryButtonLabel={t('패스.t')}
      onPress={() => onPress(item)}
      onPressPrimaryButton={() => onPressAcceptLike(item)}
      onPressSecondaryButton={() => onPressPass(item)}
    />
  );
}
