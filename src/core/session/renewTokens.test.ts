import { setStoredString, storeKey } from '@/core/storage';
import { secureStore } from '@/platform/secure-store';

import { renewTokens } from './renewTokens';

jest.mock('@/platform/secure-store');

test.each([
  ['a phone asks the server', false, 'r2', 'called'],
  ['the first window of a browser asks the server', true, 'r1', 'called'],
  ['the second takes over what the first has got', true, 'r2', 'a2'],
])('%s', async (_, isShared, stored, accessToken) => {
  secureStore.isShared = isShared;
  await setStoredString(storeKey.refreshToken, stored);
  await setStoredString(storeKey.accessToken, 'a2');
  const call = jest.fn(async () => ({
    data: { accessToken: 'called', refreshToken: 'r3', userState: 'active' as const },
  }));
  expect((await renewTokens('r1', call)).accessToken).toBe(accessToken);
});
