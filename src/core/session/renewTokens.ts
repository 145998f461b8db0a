import type { TokenRecord, UserState } from '@/core/api/records/auth';
import { sleep } from '@/core/sleep';
import { getStoredNumber, getStoredString, storeKey } from '@/core/storage';
import { secureStore } from '@/platform/secure-store';

import { sessionStore } from './sessionStore';
import { isStoredUser } from './storedUser';
import { shouldRetryTokenCall, TOKEN_CALL_RETRY_DELAY } from './tokenCall';

type TokenCall = (request: { refreshToken: string }) => Promise<{ data: TokenRecord }>;

export type RenewedTokens = TokenRecord & {
  /** Another window has got them, for this user, and they must not be written once more. */
  isStored?: boolean;
  userId?: number;
};

const pauseMs = 100;

/** As long as a token call can take: whoever holds the lock for longer is asleep. */
const longestWaitMs = 10_000;

/** What another window has stored in place of a refresh token, by renewing it or by a new sign-in. */
async function findNewerTokens(refreshToken: string): Promise<RenewedTokens | undefined> {
  if (!secureStore.isShared || !isStoredUser(sessionStore.get())) return undefined;
  const stored = await getStoredString(storeKey.refreshToken);
  if (!stored || stored === refreshToken) return undefined;
  return {
    isStored: true,
    accessToken: await getStoredString(storeKey.accessToken),
    refreshToken: stored,
    userState: (await getStoredString(storeKey.userState)) as UserState,
    userId: await getStoredNumber(storeKey.userId),
  };
}

/**
 * Gives new tokens for a refresh token, which works once: the server would take a second use for theft
 * and sign the user out everywhere. So one window of a browser renews, and the others wait until they
 * find in the storage what it has got.
 */
export async function renewTokens(refreshToken: string, call: TokenCall): Promise<RenewedTokens> {
  const end = Date.now() + longestWaitMs;
  for (;;) {
    const newer = await findNewerTokens(refreshToken);
    if (newer) return newer;

    const giveBack = await secureStore.claim(refreshToken);
    // After a sign-out in another window no new tokens will come: the server then says so.
    const isHopeless = Date.now() >= end || !(await getStoredString(storeKey.refreshToken));
    if (giveBack || isHopeless) {
      try {
        return (await call({ refreshToken })).data;
      } catch (error) {
        giveBack?.();
        // What the server says of an old token is no word on those of a new sign-in.
        const newest = await findNewerTokens(refreshToken);
        if (newest) return newest;
        throw error;
      }
    }
    await sleep(pauseMs);
  }
}

/**
 * Asks again when that may help. The query library would do so too, but not in a hidden window; and while
 * this one pauses, another may try.
 */
export async function renewTokensPatiently(
  refreshToken: string,
  call: TokenCall,
): Promise<RenewedTokens> {
  const end = Date.now() + longestWaitMs;
  for (let failureCount = 0; ; failureCount += 1) {
    try {
      return await renewTokens(refreshToken, call);
    } catch (error) {
      if (Date.now() >= end || !shouldRetryTokenCall(failureCount, error)) throw error;
      await sleep(TOKEN_CALL_RETRY_DELAY);
    }
  }
}
