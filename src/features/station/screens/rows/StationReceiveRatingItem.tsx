import { useTranslation } from 'react-i18next';

import { useSession } from '@/core/session';

import { getStationMutualHighRating } from '../../deeds/getStationMutualHighRating';
import type { StationItem } from '../../lists/stationItem';
import { StationListItem } from './StationListItem';
import { toLogProfile, useStationLockableItem } from './useStationLockableItem';

type StationReceiveRatingItemProps = {
  item: StationItem;
  onPress: (item: StationItem) => void;
  onPressSendLike: (item: StationItem) => void;
  onPressPass: (item: StationItem) => void;
};

/** Somebody who has rated the user up. */
export function StationReceiveRatingItem({
  item,
  onPress,
  onPressSendLike,
  onPressPass,
}: StationReceiveRatingItemProps) {
  const { t } = useTranslation();
  const { userId } = useSession();
  const { ratings, profile } = item.originData;
  const rating = ratings?.[0];
  const { primaryButtonLabel, additionalInfoIcon, handlePress, handlePressPrimaryButton } =
    useStationLockableItem({
      isUnlockedProfile: rating?.isProfileUnlock !== false,
      unlockContext: 'received_up',
      purchaseContext: 'unlock_profile_received_up',
      feature: rating?.feature,
      invalidateQueryKeys: ['StationReceiveRating', 'StationReceiveRatingMore'],
      getOpenParams: () => ({
        profileId: rating?.profileId ?? item.profileId,
        feature: rating?.feature ?? '',
        featureId: rating?.featureId ?? 0,
        logProfile: toLogProfile(profile),
      }),
      onOpenProfile: () => onPress(item),
      onSendLike: () => onPressSendLike(item),
    });
  return (
    <StationListItem
      item={item}
      primaryButtonLabel={primaryButtonLabel}
      secondaryButtonLabel={t('패스.t')}
      additionalInfoIcon={additionalInfoIcon}
      isShowMutualHighRatingTag={getStationMutualHighRating(item, userId)}
      onPress={handlePress}
      onPressPrimaryButton={handlePressPrimaryButton}
      onPressSecondaryButton={() => onPressPass(item)}
    />
  );
}
