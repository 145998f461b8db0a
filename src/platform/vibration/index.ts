import { Vibration } from 'react-native';

import type { DeviceVibration } from './types';

export const deviceVibration: DeviceVibration = {
  vibrate: (pattern, repeat) => Vibration.vibrate(pattern, repeat),
  cancel: () => Vibration.cancel(),
};

export type { VibrationPattern } from './types';
