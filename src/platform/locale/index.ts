import { getLocales } from 'expo-localization';

import type { DeviceLocale } from './types';

/** The device's locales, most preferred first. `expo-localization` reads the browser's own list too. */
export function getDeviceLocales(): DeviceLocale[] {
  return getLocales().map(({ languageCode, regionCode }) => ({ languageCode, regionCode }));
}
