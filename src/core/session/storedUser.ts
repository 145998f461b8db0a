import { storeKey } from '@/core/storage';
import { secureStore } from '@/platform/secure-store';
import { deviceStorage } from '@/platform/storage';

import type { SessionRecord } from './session';

/**
 * Whether what is stored belongs to this user, as far as it is known who that is. The windows of a browser
 * share their storage, and another one may have signed somebody else in.
 */
export const isStoredUser = ({ userId }: SessionRecord): boolean =>
  !secureStore.isShared ||
  userId === undefined ||
  deviceStorage.get(storeKey.userId) === String(userId);
