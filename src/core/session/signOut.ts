import { userEvent } from '@/core/analytics';
import { isTokenExpiredError, queryClient, repeatable } from '@/core/api';
import type { ApiClient } from '@/core/api';
import { createLogPrefix } from '@/core/config/createLogPrefix';
import { reportBugsnag } from '@/core/crash';
import { raceTimeout } from '@/core/raceTimeout';
import { removeAllStored } from '@/core/storage';
import { photoLibrary } from '@/platform/photo-library';

import { resetAllPersistedAtoms } from './persistedAtom';
import { renewTokens } from './renewTokens';
import type { SessionStore } from './sessionStore';
import type { SignOutOptions } from './useSession';
import { resetAllVolatileAtoms } from './volatileAtom';

type SignOutParts = {
  client: Pick<ApiClient, 'auth' | 'post'>;
  session: SessionStore;
  activateGuestMode: () => void;
  deletePushToken: () => Promise<unknown>;
  disconnectChat: () => Promise<void>;
  shutdownSupport: () => unknown;
};

/** Together they stay below the three seconds that a user waits without doubting. */
const serverWaitMs = 1500;
const stepWaitMs = 1000;

const { logPrefix } = createLogPrefix({ icon: '🔑', scope: 'SessionProvider' });

const report = (error: unknown) =>
  reportBugsnag(error, { values: { context: logPrefix('revokeSession') } });

/** Has the server end this device's session, if need be with a new token for this one call. */
async function endServerSession({ client, session }: SignOutParts): Promise<void> {
  const path = '/api/mirvo/auth/v1/sign-out';
  try {
    await client.post(path, undefined, repeatable);
  } catch (error) {
    // The tokens may have been renewed while the call was on its way.
    const { refreshToken } = session.get();
    if (!refreshToken || !isTokenExpiredError(error)) throw error;
    const { accessToken } = await renewTokens(refreshToken, client.auth.postToken);
    const headers = { Authorization: `bearer ${accessToken}` };
    await client.post(path, undefined, { ...repeatable, headers });
  }
}

/**
 * Signs out and leaves nothing of the user behind. A step that fails is reported and holds up none; a
 * slow one goes on by itself.
 */
export async function signOut(
  parts: SignOutParts,
  { isDeleteAccount = false, isRefused = false }: SignOutOptions = {},
): Promise<void> {
  if (!isDeleteAccount && !isRefused) {
    await raceTimeout(endServerSession(parts), serverWaitMs).catch(report);
  }

  const steps: (() => unknown)[] = [
    parts.activateGuestMode,
    resetAllVolatileAtoms,
    resetAllPersistedAtoms,
    removeAllStored,
    parts.session.blank,
    () => userEvent.updateUserProperties(undefined, {}),
    () => void parts.deletePushToken().catch(() => undefined),
    parts.disconnectChat,
    parts.shutdownSupport,
    () => photoLibrary.forgetChoices?.(),
    () => queryClient.clear(),
  ];
  // All begin before anything is drawn again, so no screen finds the next user's session beside this
  // user's cached data; only then are the slow ones waited for.
  const results = await Promise.allSettled(
    steps.map((step) => raceTimeout((async () => step())(), stepWaitMs)),
  );
  for (const result of results) if (result.status === 'rejected') report(result.reason);
}
