import { useTranslation } from 'react-i18next';

import { ProfileAvatar } from '@/ui/components/ProfileAvatar';

import type { OpenProfile } from '../openProfile';
import { usePartnerProfile } from './usePartnerProfile';

/** Stands beside what the partner says. */
export function ChatRoomMessageAvatar({ onPress }: { onPress: OpenProfile }) {
  const { t } = useTranslation();
  const { photo, openProfile } = usePartnerProfile(onPress);
  return <ProfileAvatar uri={photo} size={40} label={t('프로필 보기.t')} onPress={openProfile} />;
}
