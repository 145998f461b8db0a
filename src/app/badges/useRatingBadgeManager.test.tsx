import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createStore, Provider } from 'jotai';
import type { PropsWithChildren } from 'react';

import { ApiClient, DataSourceContext, queryClient } from '@/core/api';
import { createTestServer } from '@/core/api/testServer';
import { SessionContext } from '@/core/session';
import type { Session } from '@/core/session';
import { getStoredString, removeAllStored, setStoredString, storeKey } from '@/core/storage';

import { useRatingBadgeManager } from './useRatingBadgeManager';

jest.mock('@/platform/secure-store');

const limitKey = storeKey.maleUserRatingCardLimitExpiredAt;
const tomorrow = new Date(Date.now() + 86_400_000).toISOString().slice(0, 19);
const yesterday = new Date(Date.now() - 86_400_000).toISOString().slice(0, 19);

function start(user: Partial<Session>, run = createStore()) {
  const { adapter, calls } = createTestServer(({ url }) => ({
    status: 200,
    data: {
      data: url?.includes('rating') ? { cards: [{}, {}, {}], limitExpiredAt: tomorrow } : [],
    },
  }));
  const apiClient = new ApiClient({ adapter });
  apiClient.setConfig({ headers: {} });
  apiClient.setTokens('token');
  const { result } = renderHook(useRatingBadgeManager, {
    wrapper: ({ children }: PropsWithChildren) => (
      <Provider store={run}>
        <QueryClientProvider client={queryClient}>
          <DataSourceContext value={{ apiClient }}>
            <SessionContext value={user as Session}>{children}</SessionContext>
          </DataSourceContext>
        </QueryClientProvider>
      </Provider>
    ),
  });
  return { badge: () => result.current, calls };
}

beforeEach(removeAllStored);
afterEach(() => queryClient.clear());

test('a woman has a badge until she opens the deck, and none after her next sign-in', () => {
  const run = createStore();
  const { badge, calls } = start({ gender: 'F', userState: 'review' }, run);
  expect(badge().badgeCount).toBe(1);
  act(() => badge().removeTabBadge());
  expect(badge().badgeCount).toBe(0);
  expect(calls).toEqual([]);
  expect(start({ gender: 'F', userState: 'active' }, run).badge().badgeCount).toBe(0);
});

test.each([
  ['no limit', ''],
  ['a limit that is over', yesterday],
])("a man with %s sees his cards' number, and their limit is kept", async (_, stored) => {
  await setStoredString(limitKey, stored);
  const { badge } = start({ gender: 'M', userState: 'active' });
  await waitFor(() => expect(badge()).toMatchObject({ badgeCount: 3, limitExpiredAt: tomorrow }));
  expect(await getStoredString(limitKey)).toBe(tomorrow);
});

test('a man whose cards are used up is not asked for before his limit ends', async () => {
  await setStoredString(limitKey, tomorrow);
  const { badge, calls } = start({ gender: 'M', userState: 'active' });
  await waitFor(() => expect(badge().limitExpiredAt).toBe(tomorrow));
  expect(badge().badgeCount).toBe(0);
  expect(calls).toEqual([]);
});
