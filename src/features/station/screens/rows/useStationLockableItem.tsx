import { useQueryClient } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';
import { useTranslation } from 'react-i18next';

import { createQueryKey } from '@/core/api';
import type { PersonProfile } from '@/core/api/records/person';
import { Icon } from '@/ui/icons/Icon';

import type { StationListName, StationMoreListName } from '../../lists/stationLists';
import { useStationProfileUnlock } from './useStationProfileUnlock';
import type { LockedProfile, StationUnlockOptions } from './useStationProfileUnlock';

type LockableItemOptions = StationUnlockOptions & {
  isUnlockedProfile: boolean;
  /** The lists that show the lock. */
  invalidateQueryKeys: readonly (StationListName | StationMoreListName)[];
  getOpenParams: () => LockedProfile;
  onOpenProfile: () => void;
  onSendLike: () => void;
};

/** What the event of an opened profile tells of the person. */
export const toLogProfile = ({
  userId,
  age,
  distance,
  gender,
  attractiveScore,
}: PersonProfile) => ({ userId, age, distance, gender, attractiveScore });

/** A row whose person may have to be unlocked before anything else can be done. */
export function useStationLockableItem({
  isUnlockedProfile,
  invalidateQueryKeys,
  getOpenParams,
  onOpenProfile,
  onSendLike,
  ...unlockOptions
}: LockableItemOptions) {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const { openLockedProfile, isInFront } = useStationProfileUnlock({
    ...unlockOptions,
    onUnlockProfile: () => {
      for (const name of invalidateQueryKeys) {
        void queryClient.invalidateQueries({ queryKey: createQueryKey(name) });
      }
      if (isInFront()) onOpenProfile();
    },
  });

  // Who closes the sheet wants nothing more, and a refusal has been told by then.
  const unlock = () => void openLockedProfile(getOpenParams()).catch(() => undefined);

  return isUnlockedProfile
    ? {
        primaryButtonLabel: t('친구 신청.t'),
        handlePress: onOpenProfile,
        handlePressPrimaryButton: onSendLike,
      }
    : {
        primaryButtonLabel: t('프로필 보기.t'),
        additionalInfoIcon: <Icon name="ProfileLock" size={16} style={styles.lock} />,
        handlePress: unlock,
        handlePressPrimaryButton: unlock,
      };
}

const styles = StyleSheet.create({ lock: { marginLeft: 4 } });
