import { storeKey } from '@/core/storage';
import { secureStore } from '@/platform/secure-store';
import { deviceStorage } from '@/platform/storage';

import type { SessionRecord } from './session';

/** For a session that another window, or an earlier run, has begun. */
export const findSignInTime = (): number =>
  Number(deviceStorage.get(storeKey.signedInAt) ?? Date.now());

/**
 * Whether what is stored belongs to this user, as far as it is known who that is. The windows of a browser
 * share their storage, and another one may have signed somebody else in.
 */
export function isStoredUser({ userId, signedInAt }: SessionRecord): boolean {
  if (!secureStore.isShared) return true;
  const isStored = (key: string, value?: number) =>
    value === undefined || deviceStorage.get(key) === String(value);
  return userId === undefined
    ? isStored(storeKey.signedInAt, signedInAt)
    : isStored(storeKey.userId, userId);
}
