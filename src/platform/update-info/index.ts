import { channel, isEmbeddedLaunch, updateId } from 'expo-updates';

import type { UpdateInfo } from './types';

export const updateInfo: UpdateInfo = {
  channel: channel || undefined,
  updateId: isEmbeddedLaunch ? undefined : (updateId ?? undefined),
};
