import { useEffect, useEffectEvent, useState } from 'react';

import { logSessionEvent } from '@/core/analytics/logSessionEvent';
import { useDataSource } from '@/core/api';
import { restoreSession, sessionStore, useRefreshTokenAction } from '@/core/session';
import type { Session } from '@/core/session';
import { useGlobalLoading } from '@/ui/overlays';

import { useSessionExpiredHandler } from './useSessionExpiredHandler';

type Phase = 'restoring' | Awaited<ReturnType<typeof restoreSession>>;

const isRestored = () => sessionStore.get().refreshToken !== '';

/** Brings the stored session back when the app starts, and again when the user asks for it. */
export function useSessionRestore(revokeSession: Session['revokeSession']) {
  const { apiClient } = useDataSource();
  const { requestTokens } = useRefreshTokenAction();
  const { showSessionExpiredPopup } = useSessionExpiredHandler();
  const veil = useGlobalLoading();
  const [phase, setPhase] = useState<Phase>(() => (isRestored() ? 'ready' : 'restoring'));

  const restore = () =>
    restoreSession({
      client: apiClient,
      session: sessionStore,
      requestTokens,
      revokeSession,
      onExpired: () => showSessionExpiredPopup({ delay: 1000 }),
    });

  const start = useEffectEvent(async () => {
    await sessionStore.readApprovalWait().catch(() => undefined);
    return restore();
  });

  useEffect(() => {
    // An app that is drawn anew after a crash or a maintenance still has its session.
    if (!isRestored()) void start().then(setPhase);
  }, []);

  const handleRetryInitToken = async () => {
    logSessionEvent('init_token_retry_click');
    veil.open();
    setPhase(await restore());
    veil.close();
  };

  const handleSignOut = async () => {
    veil.open();
    await revokeSession();
    setPhase('ready');
    veil.close();
  };
  return { phase, handleRetryInitToken, handleSignOut };
}
