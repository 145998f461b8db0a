import { impactAsync, notificationAsync, selectionAsync } from 'expo-haptics';
import { Platform, Vibration } from 'react-native';

import { impactStyles, outcomeTypes } from './kinds';
import type { Haptics } from './types';

const TICK_DURATION = 3;

export const haptics: Haptics = {
  async tick() {
    // iOS ignores the duration of a vibration and would buzz for half a second.
    if (Platform.OS === 'ios') await selectionAsync();
    else Vibration.vibrate(TICK_DURATION);
  },
  impact: (strength) => impactAsync(impactStyles[strength]),
  notify: (outcome) => notificationAsync(outcomeTypes[outcome]),
};

export type { Haptics } from './types';
