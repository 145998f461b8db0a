import { deviceStorage } from '@/platform/storage';

import {
  getStoredBoolean,
  getStoredNumber,
  getStoredObject,
  getStoredString,
  removeAllStored,
  setStoredObject,
  setStoredString,
  storeKey,
} from './index';

jest.mock('@/platform/secure-store');

beforeEach(removeAllStored);

test.each([
  [undefined, false],
  ['false', false],
  ['true', true],
  ['0', true],
])('the stored text %p reads as the boolean %p', async (text, value) => {
  if (text !== undefined) await setStoredString('flag', text);
  expect(await getStoredBoolean('flag')).toBe(value);
});

test('missing and unreadable entries read as nothing', async () => {
  await setStoredString('broken', '{');
  expect(await getStoredString('missing')).toBe('');
  expect(await getStoredNumber('missing')).toBeUndefined();
  expect(await getStoredObject('broken')).toBeUndefined();
});

test('tokens live in the secure store alone', async () => {
  await setStoredString(storeKey.accessToken, 'secret');
  expect(await getStoredString(storeKey.accessToken)).toBe('secret');
  expect(deviceStorage.get(storeKey.accessToken)).toBeUndefined();
});

test('a write issued right after an unawaited clearing survives it', async () => {
  await setStoredString(storeKey.accessToken, 'old');
  await setStoredObject('ota.policyConfig', { setAt: 1 });

  const clearing = removeAllStored();
  const writes = [
    setStoredString(storeKey.labCountryOverride, 'JP'),
    setStoredString(storeKey.refreshToken, 'new'),
  ];
  await Promise.all([clearing, ...writes]);

  expect(await getStoredString(storeKey.accessToken)).toBe('');
  expect(await getStoredObject('ota.policyConfig')).toBeUndefined();
  expect(await getStoredString(storeKey.labCountryOverride)).toBe('JP');
  expect(await getStoredString(storeKey.refreshToken)).toBe('new');
});
