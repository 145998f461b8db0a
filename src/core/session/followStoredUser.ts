import { getStoredString, storeKey } from '@/core/storage';
import { reloadApp } from '@/core/updates/reloadApp';
import { secureStore } from '@/platform/secure-store';

import { sessionStore } from './sessionStore';
import { isStoredUser } from './storedUser';

/** Whether another window has signed somebody in or out, so that this one shows the wrong user. */
async function isOutlived(): Promise<boolean> {
  const session = sessionStore.get();
  const { refreshToken } = session;
  const stored = await getStoredString(storeKey.refreshToken);
  // This very window has signed in or out meanwhile.
  if (sessionStore.get().refreshToken !== refreshToken) return isOutlived();

  if (!sessionStore.isKept() || stored === refreshToken) return false;
  const isGuestOnOneSide = !stored || !refreshToken;
  return isGuestOnOneSide || !isStoredUser(session);
}

/**
 * Comes before all that is sent or cleared for the user. A window whose user isn't the stored one any more
 * starts anew instead, and the caller never hears back.
 */
export async function followStoredUser(): Promise<void> {
  if (!secureStore.isShared || !(await isOutlived().catch(() => false))) return;
  await reloadApp();
  await new Promise<never>(() => undefined);
}
