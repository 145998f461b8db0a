import { createContext, useContext } from 'react';

import type { Country, Language } from './market';

export type Market = {
  country: Country;
  lang: Language;
  isKorea: boolean;
  isJapan: boolean;
  /** The current market's entry of the table, or the fallback when there is none. */
  selectByCountry: SelectByCountry;
  updateCountry: (country: Country) => void;
  getStoredCountry: () => Promise<Country | undefined>;
  activateGuestMode: () => void;
};

export type SelectByCountry = {
  <T>(table: Record<Country, T>): T;
  <T>(table: Partial<Record<Country, T | null>>, fallback: T): T;
  <T>(table: Partial<Record<Country, T | null>>, fallback?: T): T | undefined;
};

const outsideProvider: Market = {
  country: 'KR',
  lang: 'ko',
  isKorea: false,
  isJapan: false,
  selectByCountry: () => undefined,
  updateCountry: () => undefined,
  getStoredCountry: async () => undefined,
  activateGuestMode: () => undefined,
};

export const CountryContext = createContext<Market>(outsideProvider);

export const useCountry = () => useContext(CountryContext);
