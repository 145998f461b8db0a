import type { CallState } from '@/core/api/ApiClient';
import {
  getStoredBoolean,
  removeStored,
  setStoredBoolean,
  setStoredString,
  storeKey,
} from '@/core/storage';
import { createListeners } from '@/platform/createListeners';

import { blankSession } from './session';
import type { SessionRecord } from './session';
import { isStoredUser } from './storedUser';

export type SessionSnapshot = SessionRecord & {
  /** Whether the tokens are being renewed. */
  state: CallState;
  /** Whether a finished sign-up waits for its approval; unknown until the device has been asked. */
  isWaitingForApproval?: boolean;
};

const storedFields = [
  'accessToken',
  'refreshToken',
  'userState',
  'userStateMeta',
  'reviewState',
  'hasCommunityProfile',
  'userId',
  'signedInAt',
  'profileId',
  'gender',
  'age',
] as const satisfies readonly (keyof SessionRecord)[];

/**
 * Holds the session outside the components, so that who renews tokens reads the present value and
 * hears of a change at once, not at the next drawing.
 */
export function createSessionStore() {
  let snapshot: SessionSnapshot = { ...blankSession, state: 'idle' };
  let isKept = true;
  const listeners = createListeners();

  /** Only what says something is written; an empty value leaves the device's copy as it was. */
  function persist(fields: Partial<SessionRecord>) {
    for (const field of storedFields) {
      const value = fields[field];
      // The session in memory is right for this run, whatever becomes of the write.
      if (value) setStoredString(storeKey[field], String(value)).catch(() => (isKept = false));
    }
  }

  function replace(next: SessionSnapshot) {
    snapshot = next;
    listeners.tell();
  }

  return {
    get: () => snapshot,

    /** Whether the device takes what it is told to keep. */
    isKept: () => isKept,

    subscribe: listeners.add,

    /**
     * Takes over the named fields, also empty ones, and keeps what they say on the device. What is stored
     * already isn't written again: by now another window may have stored something newer, or another user.
     */
    store(fields: Partial<SessionRecord>, { isStored = false } = {}) {
      const isFirst = Boolean(fields.refreshToken) && snapshot.signedInAt === undefined;
      const news = isFirst ? { signedInAt: Date.now(), ...fields } : fields;
      if (!isStored && isStoredUser(snapshot)) persist(news);
      replace({ ...snapshot, ...news });
    },

    /** Forgets the user in memory alone. */
    blank() {
      replace({ ...blankSession, state: snapshot.state, isWaitingForApproval: false });
    },

    async readApprovalWait() {
      const isWaitingForApproval = await getStoredBoolean(storeKey.signupWaitingForApproval);
      replace({ ...snapshot, isWaitingForApproval });
    },

    async setApprovalWait(isWaitingForApproval: boolean) {
      const key = storeKey.signupWaitingForApproval;
      if (isStoredUser(snapshot)) {
        const stored = isWaitingForApproval ? setStoredBoolean(key, true) : removeStored(key);
        await stored.catch(() => undefined);
      }
      replace({ ...snapshot, isWaitingForApproval });
    },

    changeState(state: CallState) {
      if (state !== snapshot.state) replace({ ...snapshot, state });
    },
  };
}

export type SessionStore = ReturnType<typeof createSessionStore>;

export const sessionStore = createSessionStore();
