import type { SecureStore } from './types';

/** Browsers have no keychain: the texts stay in this origin's storage, apart from the app's other entries. */
const prefix = 'mirvo-secure.';

export const secureStore: SecureStore = {
  get: async (key) => localStorage.getItem(prefix + key),
  set: async (key, value) => localStorage.setItem(prefix + key, value),
  remove: async (key) => localStorage.removeItem(prefix + key),
};
