import type { Market } from '../../src/core/api/records/common';

const callingCodes: Record<Market, string> = { KR: '+82', JP: '+81' };

/** "010-0000-1001" of a market as the calls carry it. */
export function toE164(phone: string, market: Market): string {
  return callingCodes[market] + phone.replace(/\D/g, '').replace(/^0/, '');
}

/** The digits as people of the market write them. */
export function toNational(phone: string): string {
  return phone.replace(/^\+8[12]/, '0');
}

export const marketOfPhone = (phone: string): Market =>
  phone.startsWith(callingCodes.JP) ? 'JP' : 'KR';
