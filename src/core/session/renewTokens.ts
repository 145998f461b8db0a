import type { TokenRecord, UserState } from '@/core/api/records/auth';
import { raceTimeout, timeIsUp } from '@/core/raceTimeout';
import { sleep } from '@/core/sleep';
import { getStoredNumber, getStoredString, setStoredString, storeKey } from '@/core/storage';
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

/** The app's start, and each call that needs new tokens, stand still for so long. */
const longestWaitMs = 10_000;

/** For an answer that has kept somebody waiting in vain, before the server is asked anew. */
const secondWaitMs = 3000;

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

/** The app may end before anybody takes new tokens over, and the old ones are spent. */
async function keepInPlaceOf(refreshToken: string, tokens: TokenRecord): Promise<void> {
  if ((await getStoredString(storeKey.refreshToken)) !== refreshToken) return;
  await Promise.all([
    setStoredString(storeKey.accessToken, tokens.accessToken),
    setStoredString(storeKey.refreshToken, tokens.refreshToken),
  ]);
}

/**
 * Gives new tokens for a refresh token, which works once: the server would take a second use for theft
 * and sign the user out everywhere. So one call renews, and whoever else needs new tokens, in this window
 * of a browser or in another, waits until it finds what that call has got.
 */
export function createTokenRenewal() {
  /** This window's calls, by the token that they use. */
  const calls = new Map<string, Promise<RenewedTokens>>();
  /** Those that have taken longer than anybody waits. Their answer counts however late it comes. */
  const lateCalls = new WeakSet<Promise<RenewedTokens>>();
  let unheard: { spent: string; tokens: RenewedTokens } | undefined;

  function takeUnheard(refreshToken: string) {
    if (refreshToken !== unheard?.spent && refreshToken !== unheard?.tokens.refreshToken) return;
    const { tokens } = unheard;
    unheard = undefined;
    return tokens;
  }

  async function spend(refreshToken: string, call: TokenCall, giveBack?: () => void) {
    try {
      const { data } = await call({ refreshToken });
      // Another window may have lost its patience with this one, and got the tokens that count.
      const newer = await findNewerTokens(refreshToken);
      if (!newer) await keepInPlaceOf(refreshToken, data).catch(() => undefined);
      return newer ?? data;
    } catch (error) {
      giveBack?.();
      // What the server says of an old token is no word on those of a new sign-in.
      const newest = (await findNewerTokens(refreshToken)) ?? takeUnheard(refreshToken);
      if (newest) return newest;
      throw error;
    }
  }

  function start(refreshToken: string, call: TokenCall, giveBack?: () => void) {
    const answer = spend(refreshToken, call, giveBack).finally(() => {
      if (calls.get(refreshToken) === answer) calls.delete(refreshToken);
    });
    calls.set(refreshToken, answer);
    return answer;
  }

  async function hear(refreshToken: string, answer: Promise<RenewedTokens>) {
    try {
      return await raceTimeout(answer, longestWaitMs);
    } catch (error) {
      if (error === timeIsUp && !lateCalls.has(answer)) {
        lateCalls.add(answer);
        answer.then(
          (tokens) => (unheard = { spent: refreshToken, tokens }),
          () => undefined,
        );
      }
      throw error;
    }
  }

  return async (refreshToken: string, call: TokenCall): Promise<RenewedTokens> => {
    const earlier = calls.get(refreshToken);
    const hanging = earlier && lateCalls.has(earlier) ? earlier : undefined;
    if (hanging) await raceTimeout(hanging, secondWaitMs).catch(() => undefined);

    const end = Date.now() + (hanging ? 0 : longestWaitMs);
    for (;;) {
      const newer = takeUnheard(refreshToken) ?? (await findNewerTokens(refreshToken));
      if (newer) return newer;

      const giveBack = await secureStore.claim(refreshToken);
      // After a sign-out in another window no new tokens will come: the server then says so.
      const isHopeless = Date.now() >= end || !(await getStoredString(storeKey.refreshToken));
      const present = calls.get(refreshToken);
      if (present && present !== hanging) return hear(refreshToken, present);
      if (giveBack || isHopeless) return hear(refreshToken, start(refreshToken, call, giveBack));
      await sleep(pauseMs);
    }
  };
}

export const renewTokens = createTokenRenewal();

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
