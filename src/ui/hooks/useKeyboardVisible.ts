import { useSyncExternalStore } from 'react';

import { deviceKeyboard } from '@/platform/keyboard';

export const useKeyboardVisible = (): boolean =>
  useSyncExternalStore(deviceKeyboard.watch, deviceKeyboard.isVisible, () => false);
