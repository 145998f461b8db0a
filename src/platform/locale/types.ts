/** A preferred locale of the device; codes in the case that the platform reports. */
export type DeviceLocale = { languageCode: string | null; regionCode: string | null };
