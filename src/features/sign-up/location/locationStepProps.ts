import type { GeoPoint } from '@/core/api/records/profile';

import type { ProfileStepContract } from '../wizard/stepContract';

type ChosenLocation = {
  /** Larger region first. */
  geolocation: string[];
  coords?: GeoPoint;
  isLocationVisible?: boolean;
};

export type LocationStepProps = ProfileStepContract<string[], ChosenLocation> & {
  coordsValue?: GeoPoint;
  isLocationVisible: boolean;
};
