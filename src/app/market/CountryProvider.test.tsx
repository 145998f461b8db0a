import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { AppStateStatus } from 'react-native';

import { useCountry } from '@/core/market';
import { getStoredString, removeAllStored, setStoredString, storeKey } from '@/core/storage';
import { getAppState, watchAppState } from '@/platform/app-state';
import { getDeviceLocales } from '@/platform/locale';
import { updateRuntime } from '@/platform/updates';

import { CountryProvider } from './CountryProvider';

jest.mock('@/platform/secure-store');
jest.mock('@/platform/app-state');
jest.mock('@/platform/locale');
jest.mock('@/platform/updates', () => ({ updateRuntime: {} }));

const { accessToken, country, labCountryOverride } = storeKey;

let tellAppState: (state: AppStateStatus) => void;

/** Where the geo look-up finds the device, and after how long. */
function locate(found: string, afterMs = 0) {
  global.fetch = jest.fn(async () => {
    await new Promise((resolve) => setTimeout(resolve, afterMs));
    return { ok: true, json: async () => ({ location: { country: found } }) } as Response;
  });
}

const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const Market = () => <Text>{useCountry().country}</Text>;

async function start(stored: Record<string, string> = {}) {
  for (const [key, value] of Object.entries(stored)) await setStoredString(key, value);
  render(
    <CountryProvider>
      <Market />
    </CountryProvider>,
  );
  await wait(100);
}

beforeEach(async () => {
  jest.useFakeTimers();
  await removeAllStored();
  jest.mocked(getAppState).mockReturnValue('active');
  jest.mocked(watchAppState).mockImplementation((listener) => {
    tellAppState = listener;
    return () => undefined;
  });
});
afterEach(() => jest.useRealTimers());

test('a member starts in the market of the last time, without a look-up', async () => {
  locate('KR');
  await start({ [accessToken]: 'token', [country]: 'JP' });
  expect(screen.getByText('JP')).toBeTruthy();
  expect(fetch).not.toHaveBeenCalled();
});

test('a guest starts where the device is now', async () => {
  locate('KR');
  await start({ [country]: 'JP' });
  expect(screen.getByText('KR')).toBeTruthy();
  expect(await getStoredString(country)).toBe('KR');
});

test.each([
  ['ja', 'US', 'JP'],
  ['en', 'JP', 'JP'],
  ['en', 'US', 'KR'],
])('a late look-up gives way to the locale %s-%s', async (languageCode, regionCode, market) => {
  locate(market === 'JP' ? 'KR' : 'JP', 6000);
  jest.mocked(getDeviceLocales).mockReturnValue([{ languageCode, regionCode }]);
  await start();
  expect(screen.toJSON()).toBeNull();
  await wait(4950);
  expect(screen.getByText(market)).toBeTruthy();
});

test.each([
  ['development', 'JP', 'JP'],
  ['production', 'JP', 'KR'],
  ['development', 'US', 'KR'],
])('in a %s build, the override %s leads to %s', async (channel, override, market) => {
  locate('KR');
  updateRuntime.channel = channel;
  await start({ [labCountryOverride]: override });
  expect(screen.getByText(market)).toBeTruthy();
});

test('who returns is looked up anew, unless they sign in meanwhile', async () => {
  locate('KR');
  await start();
  const comeBack = () =>
    act(() => {
      tellAppState('background');
      tellAppState('active');
    });

  locate('JP');
  comeBack();
  await wait(100);
  expect(screen.getByText('JP')).toBeTruthy();

  locate('KR', 3000);
  comeBack();
  await act(() => setStoredString(accessToken, 'token'));
  await wait(3000);
  expect(screen.getByText('JP')).toBeTruthy();
});
