import { createMMKV } from 'react-native-mmkv';

import type { DeviceStorage } from './types';

const store = createMMKV({ id: 'mirvo' });

export const deviceStorage: DeviceStorage = {
  get: (key) => store.getString(key),
  set: (key, value) => store.set(key, value),
  remove: (key) => void store.remove(key),
  clear: () => store.clearAll(),
};
