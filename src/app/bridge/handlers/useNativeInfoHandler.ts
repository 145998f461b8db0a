import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { BridgeHandlers } from '../types';

export function useNativeInfoHandler() {
  const { top, right, bottom, left } = useSafeAreaInsets();
  return {
    NATIVE_INFO_ALL_INFO: () => ({
      safeAreaInsets: { top, right, bottom, left },
      platform: { OS: Platform.OS },
    }),
  } satisfies Partial<BridgeHandlers>;
}
