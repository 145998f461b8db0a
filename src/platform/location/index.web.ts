import type { DeviceLocation, PositionFix } from './types';

const FRESH_FOR = 15_000;

export const deviceLocation: DeviceLocation = {
  isServiceOn: async () => 'geolocation' in navigator,
  getPosition: () =>
    new Promise<PositionFix>((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        ({ coords: { latitude, longitude } }) => resolve({ coords: { latitude, longitude } }),
        (error) => reject(new Error(error.message)),
        { maximumAge: FRESH_FOR },
      );
    }),
};

export type { Coordinates, DeviceLocation, PositionFix } from './types';
