import type { Country } from '@/core/market';
import { loadPhoneNumberParser } from '@/platform/phone-numbers';

type LocalNumber = { phoneNumber: string; countryCode: Country };

/** The number's international form; nothing when no phone of the region can have it. */
export async function convertPhoneNumberToE164({
  phoneNumber,
  countryCode,
}: LocalNumber): Promise<string | null> {
  if (!phoneNumber) return null;
  const parse = await loadPhoneNumberParser();
  const parsed = parse(phoneNumber, countryCode);
  return parsed?.isValid() ? parsed.number : null;
}
