import type { GeoPoint } from '@/core/api/records/profile';
import { useCountry } from '@/core/market';

import type { ProfileStepContract } from '../wizard/stepContract';
import { useStepEntryEventLog } from '../wizard/useStepEntryEventLog';
import { LocationStepJP } from './LocationStepJP';
import { LocationStepKR } from './LocationStepKR';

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

/** Korea asks the device, Japan the user. */
export function LocationStep(props: LocationStepProps) {
  const { isKorea } = useCountry();
  useStepEntryEventLog('view_signup_location_page', props.isActive ?? false);
  return isKorea ? <LocationStepKR {...props} /> : <LocationStepJP {...props} />;
}
