import { useTranslation } from 'react-i18next';

import { MirvoColor } from '@/ui/tokens/colors';

import type { StationItem } from '../../lists/stationItem';
import { StationListItem } from './StationListItem';

type StationSendLikeItemProps = {
  item: StationItem;
  onPress: (item: StationItem) => void;
  onPressSendSpecialLike: (item: StationItem) => void;
  onPressRemove: (item: StationItem) => void;
};

/** Somebody whom the user has sent a like, which can still become a spark. */
export function StationSendLikeItem({
  item,
  onPress,
  onPressSendSpecialLike,
  onPressRemove,
}: StationSendLikeItemProps) {
  const { t } = useTranslation();
  const isSpark = item.subRelation === 'send_special_like';
  return (
    <StationListItem
      item={item}
      isShowConnectingTag={false}
      primaryButtonLabel={item.subRelation === 'send_like' ? t('스파크.t') : t('스파크 보냄.t')}
      isDisabledPrimaryButton={isSpark}
      primaryButtonStyle={!isSpark && { backgroundColor: MirvoColor.MirvoIndigo }}
      secondaryButtonLabel={t('삭제.t')}
      onPress={() => onPress(item)}
      onPressPrimaryButton={() => onPressSendSpecialLike(item)}
      onPressSecondaryButton={() => onPressRemove(item)}
    />
  );
}
