import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { userEvent } from '@/core/analytics';
import { openProfileCard } from '@/people/profile-card/openProfileCard';
import { Stack } from '@/ui/components/Stack';
import { useTagNotification } from '@/ui/overlays';

import { useLikeFromRow } from '../../deeds/useLikeFromRow';
import {
  convertProfileViewToSendLikeLogProfile,
  ProfileViewContext,
} from '../../lists/stationItem';
import type { ProfileViewEntry } from '../../lists/stationItem';
import { useDeleteProfileView } from '../../lists/useDeleteProfileView';
import { useProfileViewMoreList } from '../../lists/useProfileViewMoreList';
import { StationProfileViewItem } from '../rows/StationProfileViewItem';
import { StationMoreListScreen } from './StationMoreListScreen';

const openVisitor = ({ profile }: ProfileViewEntry) =>
  openProfileCard({ profile: { id: profile.id }, from: ProfileViewContext.ProfileView });

/** Everybody who has seen the user's profile. */
export function StationProfileViewScreen() {
  const { t } = useTranslation();
  const { open: openToast } = useTagNotification();
  const list = useProfileViewMoreList();
  const { deleteProfileView } = useDeleteProfileView();
  const sendLike = useLikeFromRow({
    source: ProfileViewContext.ProfileView,
    describe: ({ originData }) => ({ profile: convertProfileViewToSendLikeLogProfile(originData) }),
  });

  useEffect(() => userEvent.log('view_station_page_view_profile'), []);

  const removeVisitor = async ({ profile, profileView }: ProfileViewEntry) => {
    try {
      await deleteProfileView(profileView ?? { targetProfileId: profile.id });
    } catch {
      openToast({ type: 'negative', message: t('잠시 후 다시 시도해주세요.t') });
    }
  };

  return (
    <Stack.View backButtonType="back" title={t('나를 조회한 친구.t')}>
      <StationMoreListScreen
        {...list}
        emptyDescription={t(
          '내 프로필을 조회한 친구를 모두 확인했어요\n새로운 친구들을 찾아보세요.t',
        )}
        renderItem={(item) => (
          <StationProfileViewItem
            item={item}
            onPress={openVisitor}
            onPressSendLike={({ convertedItem }) => void sendLike(convertedItem)}
            onPressRemove={(visitor) => void removeVisitor(visitor)}
          />
        )}
      />
    </Stack.View>
  );
}
