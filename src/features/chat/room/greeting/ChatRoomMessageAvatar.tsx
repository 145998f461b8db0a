import { useTranslation } from 'react-i18next';

import { ProfileAvatar } from '@/ui/components/ProfileAvatar';

import { usePartnerProfile } from './usePartnerProfile';

/** Stands beside what the partner says. */
export function ChatRoomMessageAvatar() {
  const { t } = useTranslation();
  const { photo, openProfile } = usePartnerProfile();
  return <ProfileAvatar uri={photo} size={40} label={t('프로필 보기.t')} onPress={openProfile} />;
}
