import { BackHandler } from 'react-native';

import type { WatchBackButton } from './types';

export const watchBackButton: WatchBackButton = (handler) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
};
