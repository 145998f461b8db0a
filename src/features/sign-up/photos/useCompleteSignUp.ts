import { useEffect, useEffectEvent } from 'react';

import { userEvent, UserEventTarget } from '@/core/analytics';
import { useAuthGatewayQuery, useMyProfile, useSession } from '@/core/session';

const { AMPLITUDE, BRAZE, FIREBASE, SINGULAR } = UserEventTarget;

const genderEvents = { M: 'complete_signup_male', F: 'complete_signup_female' };

/** Leads out of the sign-up once the server has the photos: the new user state opens what follows. */
export function useCompleteSignUp(isSent: boolean): void {
  const { refetchAuthGateway } = useAuthGatewayQuery();
  const { storeSession } = useSession();
  const gender = useMyProfile().data?.data.profile.gender;

  const takeNewState = async () => {
    const { isError } = await refetchAuthGateway();
    if (!isError) return;
    userEvent.putUserProperties({ account_status: 'review' });
    await storeSession({ userState: 'review' });
  };

  const complete = useEffectEvent(() => {
    void takeNewState();
    userEvent.log('complete_signup', {}, [AMPLITUDE, FIREBASE, BRAZE, SINGULAR]);
    if (gender) userEvent.log(genderEvents[gender], {}, [SINGULAR, BRAZE]);
  });
  useEffect(() => {
    if (isSent) complete();
  }, [isSent]);
}
