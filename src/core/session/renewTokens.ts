import type { TokenRecord, UserState } from '@/core/api/records/auth';
import { getStoredNumber, getStoredString, storeKey } from '@/core/storage';
import { secureStore } from '@/platform/secure-store';

import { sessionStore } from './sessionStore';

/** What another window of the browser has stored since this one got its refresh token. */
async function findNewerTokens(refreshToken: string): Promise<TokenRecord | undefined> {
  if (!secureStore.isShared) return undefined;
  const newer = await getStoredString(storeKey.refreshToken);
  if (!newer || newer === refreshToken) return undefined;
  const { userId } = sessionStore.get();
  if (userId !== undefined && userId !== (await getStoredNumber(storeKey.userId))) return undefined;
  return {
    accessToken: await getStoredString(storeKey.accessToken),
    refreshToken: newer,
    userState: (await getStoredString(storeKey.userState)) as UserState,
  };
}

/**
 * Gives new tokens for a refresh token, which works once: the server would take a second use for theft
 * and sign the user out everywhere. So the windows of a browser take turns, and take over what another
 * has got.
 */
export const renewTokens = (
  refreshToken: string,
  call: (request: { refreshToken: string }) => Promise<{ data: TokenRecord }>,
): Promise<TokenRecord> =>
  secureStore.runAlone(
    async () => (await findNewerTokens(refreshToken)) ?? (await call({ refreshToken })).data,
  );
