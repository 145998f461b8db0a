import { impactAsync, notificationAsync } from 'expo-haptics';

import { impactStyles, outcomeTypes } from './kinds';
import type { Haptics } from './types';

const TICK_DURATION = 3;

export const haptics: Haptics = {
  async tick() {
    if ('vibrate' in navigator) navigator.vibrate(TICK_DURATION);
  },
  impact: (strength) => impactAsync(impactStyles[strength]),
  notify: (outcome) => notificationAsync(outcomeTypes[outcome]),
};

export type { Haptics, ImpactStrength, Outcome } from './types';
