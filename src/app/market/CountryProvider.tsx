import { useEffect, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { initI18n } from '@/core/i18n';
import { CountryContext, countryToLang } from '@/core/market';
import type { Country, Market, SelectByCountry } from '@/core/market';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { getStoredString, setStoredString, storeKey } from '@/core/storage';

import { getStoredCountry, recheckCountry, resolveCountry } from './resolveCountry';

const hasNoToken = async () => (await getStoredString(storeKey.accessToken)) === '';

/** Chooses the market before anything below is shown, and keeps it in step with where a guest is. */
export function CountryProvider({ children }: PropsWithChildren) {
  const [country, setCountry] = useState<Country>('KR');
  const [isLoading, setIsLoading] = useState(true);
  const [isGuest, setIsGuest] = useState(false);

  const updateCountry = (next: Country) => {
    setCountry(next);
    // The market in memory is right for this run, whatever becomes of the write.
    setStoredString(storeKey.country, next).catch(() => undefined);
  };

  const refreshGuestMode = async () => {
    try {
      const isGuestNow = await hasNoToken();
      setIsGuest(isGuestNow);
      return isGuestNow;
    } catch {
      return false;
    }
  };

  useEffect(() => {
    const start = async () => {
      const chosen = await resolveCountry(await refreshGuestMode());
      updateCountry(chosen);
      await initI18n(countryToLang[chosen]);
    };
    start()
      .catch(() => undefined)
      .finally(() => setIsLoading(false));
  }, []);

  const followGuest = async () => {
    const found = await recheckCountry();
    // Who has signed in meanwhile is served by the market of their profile.
    if (found && (await refreshGuestMode())) updateCountry(found);
  };

  useAppForegroundBackground({
    enabled: !isLoading && isGuest,
    onForeground: () => {
      void followGuest();
    },
    onBackground: () => {
      void refreshGuestMode();
    },
  });

  if (isLoading) return null;

  const selectByCountry = ((table: Partial<Record<Country, unknown>>, fallback?: unknown) =>
    table[country] ?? fallback) as SelectByCountry;

  const market: Market = {
    country,
    lang: countryToLang[country],
    isKorea: country === 'KR',
    isJapan: country === 'JP',
    selectByCountry,
    updateCountry,
    getStoredCountry,
    activateGuestMode: () => setIsGuest(true),
  };
  return <CountryContext.Provider value={market}>{children}</CountryContext.Provider>;
}
