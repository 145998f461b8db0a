import { nativeApplicationVersion } from 'expo-application';
import { randomUUID } from 'expo-crypto';
import { createMMKV } from 'react-native-mmkv';

import type { Device } from './types';

// A store of its own: signing out empties the app's.
const store = createMMKV({ id: 'mirvo.installation' });
const idKey = 'id';

function createId(): string {
  const id = randomUUID();
  store.set(idKey, id);
  return id;
}

export const device: Device = {
  installationId: store.getString(idKey) ?? createId(),
  binaryVersion: nativeApplicationVersion ?? undefined,
};
