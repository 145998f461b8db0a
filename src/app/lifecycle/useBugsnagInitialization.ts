import { useEffect } from 'react';

import { identifyBugsnagUser } from '@/core/crash';
import { useAccountSettingRepository, useSession } from '@/core/session';

/** Names the member in crash reports. */
export function useBugsnagInitialization() {
  const { hasSigninUserSession, initData } = useSession();
  const { setting } = useAccountSettingRepository({ enabled: hasSigninUserSession });
  const profile = initData?.myProfile.data.profile;
  const email = setting?.email;

  useEffect(() => {
    if (profile) {
      identifyBugsnagUser({ id: String(profile.userId), email, name: profile.nickname });
    }
  }, [profile, email]);
}
