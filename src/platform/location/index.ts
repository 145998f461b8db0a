import { Accuracy, getCurrentPositionAsync, hasServicesEnabledAsync } from 'expo-location';

import type { DeviceLocation } from './types';

const UPDATE_INTERVAL = 15_000;

export const deviceLocation: DeviceLocation = {
  isServiceOn: () => hasServicesEnabledAsync(),
  getPosition: () =>
    getCurrentPositionAsync({ accuracy: Accuracy.Balanced, timeInterval: UPDATE_INTERVAL }),
};

export type { Coordinates, DeviceLocation, PositionFix } from './types';
