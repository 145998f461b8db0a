import { getStoredString, removeStored, setStoredString, storeKey } from '@/core/storage';
import { isLabEnabled } from '@/core/updates/updateChannel';

import { isCountry } from './market';
import type { Country } from './market';

/** The market that a developer forces on this device, in builds that have a lab. */
export async function getLabCountryOverride(): Promise<Country | undefined> {
  if (!isLabEnabled()) return undefined;
  const stored = await getStoredString(storeKey.labCountryOverride);
  return isCountry(stored) ? stored : undefined;
}

export const setLabCountryOverride = (country: Country) =>
  setStoredString(storeKey.labCountryOverride, country);

export const clearLabCountryOverride = () => removeStored(storeKey.labCountryOverride);
