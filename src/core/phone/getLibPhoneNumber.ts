import { digitsOf } from '@/core/digitsOf';
import type { Country } from '@/core/market';
import { loadPhoneNumberParser } from '@/platform/phone-numbers';

type NormalisedNumber = {
  /** "+82" */
  countryCode: string;
  /** Without the leading "0" that is dialled within the country. */
  nationalNumber: string;
  /** E.164 */
  phoneNumber: string;
};

export const callingCodes: Record<Country, string> = { KR: '82', JP: '81' };

function normaliseByHand(text: string, country: Country): NormalisedNumber {
  const nationalNumber = digitsOf(text).replace(/^0/, '');
  const countryCode = `+${callingCodes[country]}`;
  return { countryCode, nationalNumber, phoneNumber: countryCode + nationalNumber };
}

/** The forms in which the server takes a number as typed; whether it can exist isn't asked. */
export async function getLibPhoneNumber(input: {
  phoneNumber: string;
  country: Country;
}): Promise<NormalisedNumber> {
  const { phoneNumber, country } = input;
  if (!phoneNumber) return { countryCode: '', nationalNumber: '', phoneNumber: '' };
  // Without its tables the number can still be normalised well enough to sign in.
  const parse = await loadPhoneNumberParser().catch(() => undefined);
  const parsed = parse?.(phoneNumber, country);
  if (!parsed) return normaliseByHand(phoneNumber, country);
  return {
    countryCode: `+${parsed.countryCallingCode}`,
    nationalNumber: parsed.nationalNumber,
    phoneNumber: parsed.number,
  };
}
