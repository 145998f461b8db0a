import { userEvent } from '@/core/analytics';
import { queryClient } from '@/core/api';
import type { HttpCalls } from '@/core/api/HttpCalls';
import { createLogPrefix } from '@/core/config/createLogPrefix';
import { reportBugsnag } from '@/core/crash';
import { removeAllStored } from '@/core/storage';

import { resetAllPersistedAtoms } from './persistedAtom';
import type { SessionStore } from './sessionStore';
import { resetAllVolatileAtoms } from './volatileAtom';

type SignOutParts = {
  client: Pick<HttpCalls, 'post'>;
  session: SessionStore;
  activateGuestMode: () => void;
  deletePushToken: () => Promise<unknown>;
  disconnectChat: () => Promise<void>;
  shutdownSupport: () => unknown;
};

const { logPrefix } = createLogPrefix({ icon: '🔑', scope: 'SessionProvider' });

const report = (error: unknown) =>
  reportBugsnag(error, { values: { context: logPrefix('revokeSession') } });

/** Signs out and leaves nothing of the user behind. A step that fails is reported and holds up none. */
export async function signOut(
  { client, session, ...parts }: SignOutParts,
  { isDeleteAccount = false } = {},
): Promise<void> {
  if (!isDeleteAccount) await client.post('/api/mirvo/auth/v1/sign-out').catch(report);

  const steps: (() => unknown)[] = [
    parts.activateGuestMode,
    resetAllVolatileAtoms,
    resetAllPersistedAtoms,
    removeAllStored,
    session.blank,
    () => userEvent.updateUserProperties(undefined, {}),
    () => void parts.deletePushToken().catch(() => undefined),
    parts.disconnectChat,
    parts.shutdownSupport,
    () => queryClient.clear(),
  ];
  // All begin before anything is drawn again, so no screen finds the next user's session beside this
  // user's cached data; only then are the slow ones waited for.
  const results = await Promise.allSettled(steps.map(async (step) => step()));
  for (const result of results) if (result.status === 'rejected') report(result.reason);
}
