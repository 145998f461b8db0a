import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { safeRouter } from '@/core/navigation/safeRouter';
import { USER_PROFILE_CARD_FUNNEL } from '@/core/profile/userProfileCardFunnel';
import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { MissingScreen } from '@/ui/components/MissingView';
import { useFocusedBackHandler } from '@/ui/hooks/useFocusedBackHandler';
import { ScreenSubject } from '@/ui/navigation/ScreenSubject';
import { useInternalNotification } from '@/ui/overlays';
import { selectProfileCardTarget } from '@/people/profile-card/profileCardParams';
import type { ProfileCardParams } from '@/people/profile-card/profileCardParams';
import { useProfileCardParams } from '@/people/profile-card/useProfileCardParams';

import { MyProfileDetail } from './MyProfileDetail';
import { UserProfileDetail } from './UserProfileDetail';

const GREETING_DELAY_MS = 500;

/** Says whose profile it is: in the community people go by their names there. */
function useCommunityGreeting({ from, profile }: ProfileCardParams) {
  const { t } = useTranslation();
  const { putNotification } = useInternalNotification();
  const hasGreeted = useRef(false);

  useEffect(() => {
    if (from !== USER_PROFILE_CARD_FUNNEL.COMMUNITY || hasGreeted.current) return;
    hasGreeted.current = true;
    const body = t('{{nickname}}님의 프로필을 열었습니다.t', { nickname: profile?.nickname ?? '' });
    // It comes also when the user has left by then.
    setTimeout(() => putNotification({ body, iconPath: profile?.images?.[0] }), GREETING_DELAY_MS);
  }, [from, profile, putNotification, t]);
}

/** The full profile of a person or of the user themself. */
export function ProfileCardScreen() {
  const params = useProfileCardParams();
  const target = selectProfileCardTarget(params);
  useCommunityGreeting(params);
  useFocusedBackHandler(safeRouter.back);

  if (Number.isNaN(target)) return <MissingScreen />;
  return (
    <CommonSafeAreaView edges={[]}>
      {target === 'me' ? (
        <MyProfileDetail />
      ) : (
        <ScreenSubject key={target}>
          <UserProfileDetail profileId={target} params={params} />
        </ScreenSubject>
      )}
    </CommonSafeAreaView>
  );
}
