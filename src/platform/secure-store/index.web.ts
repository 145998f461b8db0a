import type { SecureStore } from './types';

/** Browsers have no keychain: the texts stay in this origin's storage, apart from the app's other entries. */
const prefix = 'mirvo-secure.';

/**
 * The storage tells other windows of a change a moment late, the locks at once: so the lock of a secret,
 * not the storage, says whether it is used up.
 */
const claim: SecureStore['claim'] = (secret) =>
  new Promise((resolve) => {
    const takeUnlocked = () => resolve(() => undefined);
    // Browsers have locks on secure pages only, and refuse them where they store nothing.
    if (!('locks' in navigator)) return takeUnlocked();
    navigator.locks
      .request(prefix + secret, { ifAvailable: true }, (lock) => {
        if (!lock) return resolve(undefined);
        return new Promise<void>((giveBack) => resolve(giveBack));
      })
      .catch(takeUnlocked);
  });

export const secureStore: SecureStore = {
  get: async (key) => localStorage.getItem(prefix + key),
  set: async (key, value) => localStorage.setItem(prefix + key, value),
  remove: async (key) => localStorage.removeItem(prefix + key),
  isShared: true,
  claim,
};
