import { useEffect, useEffectEvent } from 'react';

import { useDataSource } from '@/core/api';
import { safeRouter } from '@/core/navigation/safeRouter';
import {
  hasSomebodyElseSignedIn,
  sessionStore,
  startTokenRenewal,
  useRefreshTokenAction,
  useSession,
} from '@/core/session';
import { reloadApp } from '@/core/updates/reloadApp';

import { useSessionExpiredHandler } from './useSessionExpiredHandler';

/** Runs once for the whole app: gives the client its token and renews expired ones. */
export function useManageAuthorization(): void {
  const { apiClient } = useDataSource();
  const { revokeSession } = useSession();
  const refreshTokenAction = useRefreshTokenAction();
  const { showSessionExpiredPopup } = useSessionExpiredHandler();

  const requestTokens = useEffectEvent(refreshTokenAction.requestTokens);
  const onRefused = useEffectEvent(async () => {
    // Signing out would clear what is stored, and with it the new user's session.
    if (await hasSomebodyElseSignedIn()) return reloadApp();
    void revokeSession({ isRefused: true });
    showSessionExpiredPopup();
  });

  useEffect(() => {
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
