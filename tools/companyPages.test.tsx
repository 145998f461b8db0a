import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useUrl } from '@/core/config/useUrl';
import { CountryContext, type Country, type Market } from '@/core/market';
import { createApp } from '../backend/app';
import { createServices } from '../backend/server';

/** The addresses that the app opens in a market. */
function addressesIn(country: Country): string[] {
  const market = { selectByCountry: (table: Record<Country, string>) => table[country] };
  const wrapper = ({ children }: PropsWithChildren) => (
    <CountryContext.Provider value={market as unknown as Market}>
      {children}
    </CountryContext.Provider>
  );
  const { external } = renderHook(useUrl, { wrapper }).result.current;
  return Object.values(external).filter(Boolean);
}

it.each([
  ['KR', 'ko'],
  ['JP', 'ja'],
] as const)('has every page that the app opens in %s, with its pictures', async (country, lang) => {
  const app = createApp(createServices());
  for (const address of addressesIn(country)) {
    const response = await app.request(new URL(address).pathname);
    const page = await response.text();
    expect([address, response.status]).toEqual([address, 200]);
    expect(page).toContain(`<html lang="${lang}">`);
    for (const [, picture = ''] of page.matchAll(/<img src="([^"]+)"/g))
      expect([picture, (await app.request(picture)).status]).toEqual([picture, 200]);
  }
});
