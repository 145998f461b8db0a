import type { DeviceStorage } from './types';

/** Keeps our entries apart from whatever else uses the browser's storage at this address. */
const prefix = 'mirvo.';

export const deviceStorage: DeviceStorage = {
  get: (key) => localStorage.getItem(prefix + key) ?? undefined,
  set: (key, value) => localStorage.setItem(prefix + key, value),
  remove: (key) => localStorage.removeItem(prefix + key),
  clear: () => {
    for (const key of Object.keys(localStorage)) {
      if (key.startsWith(prefix)) localStorage.removeItem(key);
    }
  },
};
