import { logSessionEvent } from '@/core/analytics/logSessionEvent';
import { describeError } from '@/core/api';
import { createLogPrefix } from '@/core/config/createLogPrefix';
import { reportBugsnag } from '@/core/crash';
import { getStoredNumber, getStoredString, storeKey } from '@/core/storage';

import type { RenewedTokens } from './renewTokens';
import type { SessionStore } from './sessionStore';
import { findSignInTime } from './storedUser';
import { isSessionRefused } from './tokenCall';
import type { Session } from './useSession';

type RestoreParts = {
  client: { setTokens: (accessToken: string) => void };
  session: SessionStore;
  requestTokens: (refreshToken: string) => Promise<RenewedTokens>;
  revokeSession: Session['revokeSession'];
  /** The stored session is over and the user has to sign in again. */
  onExpired: () => void;
};

/** "unreachable": nobody could say whether the stored session still holds, so it is kept. */
type RestoreOutcome = 'ready' | 'unreachable';

const { logPrefix } = createLogPrefix({ icon: '🔑', scope: 'SessionProvider' });

/** Brings the session back that this device has stored, if the server still knows it. */
export async function restoreSession({
  client,
  session,
  requestTokens,
  revokeSession,
  onExpired,
}: RestoreParts): Promise<RestoreOutcome> {
  try {
    const userState = await getStoredString(storeKey.userState);
    const refreshToken = await getStoredString(storeKey.refreshToken);
    const userId = await getStoredNumber(storeKey.userId);

    if (userState === 'delete_pending' || !refreshToken) {
      if (userState) void revokeSession();
      return 'ready';
    }

    logSessionEvent('init_token_req');
    try {
      const answer = await requestTokens(refreshToken);
      logSessionEvent('init_token_res', { userState: answer.userState });
      client.setTokens(answer.accessToken);
      session.store(
        {
          accessToken: answer.accessToken,
          refreshToken: answer.refreshToken,
          userState: answer.userState,
          userStateMeta: answer.userStateMeta ?? undefined,
          userId: answer.userId ?? userId,
          signedInAt: findSignInTime(),
        },
        { isStored: answer.isStored },
      );
    } catch (error) {
      logSessionEvent('init_token_err', { error: describeError(error) });
      if (!isSessionRefused(error)) return 'unreachable';
      reportBugsnag(error, { values: { context: logPrefix('initToken', 'refresh token error') } });
      void revokeSession({ isRefused: true });
      onExpired();
    }
  } catch (error) {
    reportBugsnag(error, { values: { context: logPrefix('initToken', 'outer catch block') } });
  }
  return 'ready';
}
