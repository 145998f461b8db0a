import { AFTER_FIRST_UNLOCK, deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

import type { SecureStore } from './types';

/** A message may start the app while the phone is locked, and must not find its user signed out. */
const readableWhenLocked = { keychainAccessible: AFTER_FIRST_UNLOCK };

export const secureStore: SecureStore = {
  get: (key) => getItemAsync(key),
  set: (key, value) => setItemAsync(key, value, readableWhenLocked),
  remove: (key) => deleteItemAsync(key),
  isShared: false,
  claim: async () => () => undefined,
};
