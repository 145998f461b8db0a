import { envConfig } from '@/core/config/envConfig';
import { getLabCountryOverride, isCountry } from '@/core/market';
import type { Country } from '@/core/market';
import { raceTimeout } from '@/core/raceTimeout';
import { getStoredString, storeKey } from '@/core/storage';
import { getDeviceLocales } from '@/platform/locale';

const geoAnswerMs = 5000;

type GeoAnswer = { location: { country?: string; countryName?: string } };

async function requestLocation(): Promise<GeoAnswer> {
  const answer = await fetch(`${envConfig.GEO_URL ?? ''}/api/mirvo/geo`);
  if (!answer.ok) throw new Error(`Geo look-up answered ${answer.status}`);
  return (await answer.json()) as GeoAnswer;
}

/** Asks the geo service where this device is. Fails when there is no usable answer in time. */
async function fetchGeoCountry(): Promise<Country> {
  const { location } = await raceTimeout(requestLocation(), geoAnswerMs);
  return location.country === 'JP' || location.countryName === 'Japan' ? 'JP' : 'KR';
}

function getCountryFromDeviceLanguage(): Country {
  const [preferred] = getDeviceLocales();
  return preferred?.languageCode === 'ja' || preferred?.regionCode === 'JP' ? 'JP' : 'KR';
}

export async function getStoredCountry(): Promise<Country | undefined> {
  const stored = await getStoredString(storeKey.country);
  return isCountry(stored) ? stored : undefined;
}

/** The market that the app starts in. A guest may have travelled, so only a member's choice is kept. */
export async function resolveCountry(isGuest: boolean): Promise<Country> {
  try {
    return (
      (await getLabCountryOverride()) ??
      (isGuest ? undefined : await getStoredCountry()) ??
      (await fetchGeoCountry())
    );
  } catch {
    return getCountryFromDeviceLanguage();
  }
}

/** The market of a guest who returns to the app; nothing where a developer has fixed one. */
export async function recheckCountry(): Promise<Country | undefined> {
  try {
    return (await getLabCountryOverride()) ? undefined : await fetchGeoCountry();
  } catch {
    return getCountryFromDeviceLanguage();
  }
}
