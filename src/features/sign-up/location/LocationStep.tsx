import { useCountry } from '@/core/market';

import { useStepEntryEventLog } from '../wizard/useStepEntryEventLog';
import { LocationStepJP } from './LocationStepJP';
import { LocationStepKR } from './LocationStepKR';
import type { LocationStepProps } from './locationStepProps';

/** Korea asks the device, Japan the user. */
export function LocationStep(props: LocationStepProps) {
  const { isKorea } = useCountry();
  useStepEntryEventLog('view_signup_location_page', props.isActive ?? false);
  return isKorea ? <LocationStepKR {...props} /> : <LocationStepJP {...props} />;
}
