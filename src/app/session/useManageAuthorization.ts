import { useEffect, useEffectEvent } from 'react';

import { useDataSource } from '@/core/api';
import { safeRouter } from '@/core/navigation/safeRouter';
import {
  followStoredUser,
  sessionStore,
  startTokenRenewal,
  useRefreshTokenAction,
  useSession,
} from '@/core/session';

import { useSessionExpiredHandler } from './useSessionExpiredHandler';

/** Runs once for the whole app: gives the client its token and renews expired ones. */
export function useManageAuthorization(): void {
  const { apiClient } = useDataSource();
  const { revokeSession } = useSession();
  const refreshTokenAction = useRefreshTokenAction();
  const { showSessionExpiredPopup } = useSessionExpiredHandler();

  const requestTokens = useEffectEvent(refreshTokenAction.requestTokens);
  const onRefused = useEffectEvent(async () => {
    await followStoredUser();
    void revokeSession({ isRefused: true });
    showSessionExpiredPopup();
  });

  useEffect(() => {
    apiClient.beforeCall(followStoredUser);
    // A screen that needs a user has nothing to show to a guest.
    apiClient.onAccessTokenEmpty(() => {
      if (safeRouter.canGoBack()) safeRouter.back();
    });
    return startTokenRenewal({
      client: apiClient,
      session: sessionStore,
      requestTokens: (refreshToken) => requestTokens(refreshToken),
      onRefused: () => void onRefused(),
    });
  }, [apiClient]);
}
