import type { SecureStore } from '../types';

const keychain = new Map<string, string>();

export const secureStore: SecureStore = {
  get: async (key) => keychain.get(key) ?? null,
  set: async (key, value) => void keychain.set(key, value),
  remove: async (key) => void keychain.delete(key),
  isShared: false,
  claim: async () => () => undefined,
};
