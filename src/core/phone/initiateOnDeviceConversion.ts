import type { Country } from '@/core/market';

/** Place for the attribution by phone number, which no service of ours measures at present. */
export const initiateOnDeviceConversionWithPhoneNumber = async (_: {
  phoneNumber: string;
  country: Country;
}): Promise<void> => undefined;
