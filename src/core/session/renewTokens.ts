import type { TokenRecord, UserState } from '@/core/api/records/auth';
import { sleep } from '@/core/sleep';
import { getStoredNumber, getStoredString, storeKey } from '@/core/storage';
import { secureStore } from '@/platform/secure-store';

import { sessionStore } from './sessionStore';

type TokenCall = (request: { refreshToken: string }) => Promise<{ data: TokenRecord }>;

/** `isStored`: another window has got them, and they must not be written once more. */
export type RenewedTokens = TokenRecord & { isStored?: boolean };

const pauseMs = 100;

/** Longer than another window's call can take. */
const longestWaitMs = 20_000;

/** Whether the stored tokens are of the user whose tokens this window has. */
async function isStoredForSameUser(): Promise<boolean> {
  const { userId } = sessionStore.get();
  return userId === undefined || userId === (await getStoredNumber(storeKey.userId));
}

/** Whether another window has signed somebody else in since: what is stored is theirs. */
export const hasSomebodyElseSignedIn = async (): Promise<boolean> =>
  secureStore.isShared &&
  (await getStoredString(storeKey.refreshToken)) !== '' &&
  !(await isStoredForSameUser());

const readStoredTokens = async (refreshToken: string): Promise<RenewedTokens> => ({
  isStored: true,
  accessToken: await getStoredString(storeKey.accessToken),
  refreshToken,
  userState: (await getStoredString(storeKey.userState)) as UserState,
});

/**
 * Gives new tokens for a refresh token, which works once: the server would take a second use for theft
 * and sign the user out everywhere. So one window of a browser renews, and the others wait until they
 * find in the storage what it has got.
 */
export async function renewTokens(refreshToken: string, call: TokenCall): Promise<RenewedTokens> {
  for (let waitedMs = 0; waitedMs < longestWaitMs; waitedMs += pauseMs) {
    const stored = secureStore.isShared
      ? await getStoredString(storeKey.refreshToken)
      : refreshToken;
    const isReplaced = stored !== refreshToken;
    if (isReplaced && stored && (await isStoredForSameUser())) return readStoredTokens(stored);

    const giveBack = await secureStore.claim(refreshToken);
    // After a sign-out in another window no new tokens will come: the server then says so.
    if (giveBack || isReplaced) {
      try {
        return (await call({ refreshToken })).data;
      } catch (error) {
        giveBack?.();
        throw error;
      }
    }
    await sleep(pauseMs);
  }
  throw new Error('Another window has taken the refresh token and got no new one');
}
