import { useTranslation } from 'react-i18next';

import type { ProfileCreation } from '@/core/api/records/profile';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { usePostProfileMutation } from '@/core/profile/usePostProfileMutation';
import { useAuthGatewayQuery, useMyProfile, useTakeNewState } from '@/core/session';
import { useGlobalLoading, useTagNotification } from '@/ui/overlays';

/** Has the server create the profile, takes it over and opens the next step. */
export function useCreateProfile() {
  const { t } = useTranslation();
  const { mutateAsync } = usePostProfileMutation();
  const { refetchAuthGateway } = useAuthGatewayQuery();
  const { refetch: refetchMyProfile } = useMyProfile();
  const takeNewState = useTakeNewState();
  const veil = useGlobalLoading();
  const toast = useTagNotification();

  const fail = (message: string) => toast.open({ type: 'negative', message });

  const create = async (request: ProfileCreation) => {
    try {
      await mutateAsync(request);
    } catch (error) {
      const isOver = await takeNewState(error, 'sign_up_progressing');
      if (!isOver) fail(t('프로필 업데이트 중 오류가 발생했어요.t'));
      return;
    }
    try {
      // Whatever they answer: the next steps ask again.
      await Promise.all([refetchAuthGateway(), refetchMyProfile()]);
    } catch {
      return fail(t('일시적인 오류가 발생했어요.t'));
    }
    safeRouter.navigate(ScreenName.BlockingFriendSignUpScreen);
  };

  return async (request: ProfileCreation | undefined) => {
    if (!request) return;
    veil.open();
    try {
      await create(request);
    } finally {
      veil.close();
    }
  };
}
