import type { Country, Language, Market } from '@/core/market';

/** The address holds market and language, so a state can be linked to and photographed. */
export type MarketParams = { market?: string; lang?: string };

export function readMarket({ market, lang }: MarketParams, deviceLanguage: string) {
  const country: Country =
    (market ?? (deviceLanguage === 'ja' ? 'JP' : 'KR')) === 'JP' ? 'JP' : 'KR';
  const language: Language = (lang ?? (country === 'JP' ? 'ja' : 'ko')) === 'ja' ? 'ja' : 'ko';
  return { country, language };
}

export const galleryMarket = (
  country: Country,
  lang: Language,
  updateCountry: (country: Country) => void,
): Market => ({
  country,
  lang,
  isKorea: country === 'KR',
  isJapan: country === 'JP',
  selectByCountry: <T>(table: Partial<Record<Country, T | null>>, fallback?: T) =>
    table[country] ?? fallback,
  updateCountry,
  getStoredCountry: async () => country,
  activateGuestMode: () => undefined,
});
