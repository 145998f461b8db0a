import { useTranslation } from 'react-i18next';

import type { ProfileViewEntry } from '../../lists/stationItem';
import { StationListItem } from './StationListItem';
import { toLogProfile, useStationLockableItem } from './useStationLockableItem';

type StationProfileViewItemProps = {
  item: ProfileViewEntry;
  onPress: (item: ProfileViewEntry) => void;
  onPressSendLike: (item: ProfileViewEntry) => void;
  onPressRemove: (item: ProfileViewEntry) => void;
};

/** Somebody who has seen the user's profile. */
export function StationProfileViewItem({
  item,
  onPress,
  onPressSendLike,
  onPressRemove,
}: StationProfileViewItemProps) {
  const { t } = useTranslation();
  const { profile, profileView, convertedItem } = item;
  const { primaryButtonLabel, additionalInfoIcon, handlePress, handlePressPrimaryButton } =
    useStationLockableItem({
      isUnlockedProfile: profileView?.isProfileUnlock !== false,
      unlockContext: 'unlock_profile_profile_view',
      purchaseContext: 'unlock_profile_profile_view',
      feature: profileView?.feature,
      invalidateQueryKeys: ['StationProfileViewMore'],
      getOpenParams: () => ({
        profileId: profile.id,
        feature: profileView?.feature ?? '',
        featureId: profileView?.featureId ?? 0,
        logProfile: toLogProfile(profile),
      }),
      onOpenProfile: () => onPress(item),
      onSendLike: () => onPressSendLike(item),
    });
  return (
    <StationListItem
      item={convertedItem}
      primaryButtonLabel={primaryButtonLabel}
      secondaryButtonLabel={t('삭제.t')}
      additionalInfoIcon={additionalInfoIcon}
      onPress={handlePress}
      onPressPrimaryButton={handlePressPrimaryButton}
      onPressSecondaryButton={() => onPressRemove(item)}
    />
  );
}
