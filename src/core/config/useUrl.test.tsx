import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { CountryContext, type Country, type Market } from '@/core/market';

import { useUrl } from './useUrl';

const urlsIn = (country: Country) => {
  const market = { selectByCountry: (table: Record<Country, string>) => table[country] };
  const wrapper = ({ children }: PropsWithChildren) => (
    <CountryContext.Provider value={market as unknown as Market}>
      {children}
    </CountryContext.Provider>
  );
  return renderHook(useUrl, { wrapper }).result.current;
};

const missingIn = (country: Country) =>
  Object.entries(urlsIn(country).external)
    .filter(([, address]) => address === '')
    .map(([page]) => page);

test('each market lacks the pages of the other alone', () => {
  expect(missingIn('KR')).toEqual(['commercialTransactionAct', 'paymentServices']);
  expect(missingIn('JP')).toEqual([
    'locationService',
    'openSourceLicense',
    'illegalFootageReport',
    'chatRewardGuide',
    'businessInfo',
  ]);
  expect(urlsIn('JP').communityShareBaseUrl).toBe('');
});
