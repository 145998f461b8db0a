import type { Market } from '../../src/core/api/records/common';

const callingCodes: Record<Market, string> = { KR: '+82', JP: '+81' };

/** "010-0000-1001" of a market as the calls carry it. */
export function toE164(phone: string, market: Market): string {
  return callingCodes[market] + phone.replace(/\D/g, '').replace(/^0/, '');
}

/** As people of the market write it. */
export function toNational(phone: string): string {
  return phone.replace(/^\+8[12](\d\d)(\d{4})/, '0$1-$2-');
}

export const marketOfPhone = (phone: string): Market =>
  phone.startsWith(callingCodes.JP) ? 'JP' : 'KR';

const mobilePrefixes: Record<Market, string> = { KR: '10', JP: '80' };

/** 077-0000-1001 stands for the account of 010-0000-1001 (JP: 080-0000-1001). */
export const accountOfTestNumber = (phone: string): string | undefined => {
  const digits = /^\+8[12]77(\d{8})$/.exec(phone)?.[1];
  const market = marketOfPhone(phone);
  return digits && callingCodes[market] + mobilePrefixes[market] + digits;
};
