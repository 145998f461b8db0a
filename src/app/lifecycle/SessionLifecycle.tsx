import type { PropsWithChildren } from 'react';

import { useOpenLink } from '@/app/deeplink/useOpenLink';
import { useManageAuthorization } from '@/app/session/useManageAuthorization';
import { useChannelTalkUserSync } from '@/app/support/useChannelTalkUserSync';
import { useCountry } from '@/core/market';
import { usePushNotification } from '@/core/push';
import { useSession } from '@/core/session';
import { useLiquidIdentityVerificationSync } from '@/features/account/verification/useLiquidIdentityVerificationSync';
import { useKeptRewardClaims } from '@/features/chat/leaving/useKeptRewardClaims';
import { useInternalNotification } from '@/ui/overlays';

import { useAppStateAuthRefresh } from './useAppStateAuthRefresh';
import { useBugsnagInitialization } from './useBugsnagInitialization';
import { useFailureToast } from './useFailureToast';
import { useNetworkMonitor } from './useNetworkMonitor';
import { useStatusBarControl } from './useStatusBarControl';
import { useUserInitialization } from './useUserInitialization';

/** Keeps the app in step with the session for as long as it runs. */
export function SessionLifecycle({ children }: PropsWithChildren) {
  const { putNotification } = useInternalNotification();
  useManageAuthorization();
  useStatusBarControl();
  useAppStateAuthRefresh();
  useNetworkMonitor();
  useUserInitialization();
  useBugsnagInitialization();
  useChannelTalkUserSync();
  useFailureToast();
  usePushNotification({ putNotification, openLink: useOpenLink() });
  useKeptRewardClaims();

  const { isJapan } = useCountry();
  const { hasSigninUserSession } = useSession();
  return (
    <>
      {isJapan && hasSigninUserSession && <JPAuthedEffects />}
      {children}
    </>
  );
}

function JPAuthedEffects() {
  useLiquidIdentityVerificationSync();
  return null;
}
