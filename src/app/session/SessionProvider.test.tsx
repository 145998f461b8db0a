import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { userEvent } from '@/core/analytics';
import { ApiClient, DataSourceContext, queryClient, QueryKey } from '@/core/api';
import { createTestServer, refuse } from '@/core/api/testServer';
import { CountryContext } from '@/core/market';
import type { Market } from '@/core/market';
import { changeOwnProfile } from '@/core/profile/ownProfile';
import { estimateDeletionTime, sessionStore, useSession } from '@/core/session';
import { getStoredString, setStoredString, storeKey } from '@/core/storage';
import { PopupContext } from '@/ui/overlays';

import { SessionProvider } from './SessionProvider';
import { useManageAuthorization } from './useManageAuthorization';

jest.mock('@/platform/secure-store');
jest.mock('@/core/push', () => ({ firebaseMessaging: { deleteToken: async () => undefined } }));
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

type Answer = ReturnType<Parameters<typeof createTestServer>[0]>;

const profile = {
  ...{ id: 70, userId: 7, gender: 'M', age: 30, country: 'JP' },
  ...{ images: [], property: {}, preference: { genders: ['F'] } },
};

const ok = (data: object): Answer => ({ status: 200, data: { data } });

/** Answers by the last word of the path; a word without an answer means no network. */
function start(answers: Record<string, () => Answer>) {
  const { adapter, calls } = createTestServer(({ url }) =>
    answers[url?.split('/').at(-1) ?? '']?.(),
  );
  const apiClient = new ApiClient({ adapter });
  apiClient.setConfig({ headers: {} });

  const market = {
    isJapan: true,
    activateGuestMode: jest.fn(),
    getStoredCountry: async () => 'KR',
    updateCountry: jest.fn(),
  } as Partial<Market> as Market;
  const popup = { open: jest.fn(), close: jest.fn() };

  function Below() {
    useManageAuthorization();
    const { userState, reviewState, profileId, isSubscriptionAvailable, storeSession } =
      useSession();
    return (
      <Text onPress={() => storeSession({ userState: 'active' })}>
        {JSON.stringify([userState, reviewState, profileId, isSubscriptionAvailable])}
      </Text>
    );
  }

  render(
    <QueryClientProvider client={queryClient}>
      <CountryContext value={market}>
        <DataSourceContext value={{ apiClient }}>
          <PopupContext value={popup}>
            <SessionProvider>
              <Below />
            </SessionProvider>
          </PopupContext>
        </DataSourceContext>
      </CountryContext>
    </QueryClientProvider>,
  );
  return { apiClient, market, popup, paths: () => calls.map(({ url }) => url?.split('/').at(-1)) };
}

const run = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(async () => {
  jest.useFakeTimers();
  sessionStore.blank();
  jest.spyOn(userEvent, 'log').mockImplementation();
  await setStoredString(storeKey.userState, 'active');
  await setStoredString(storeKey.refreshToken, 'r1');
});

afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

const tokens = () => ok({ accessToken: 'a2', refreshToken: 'r2', userState: 'active' });
const gateway = () => ok({ userState: 'active', hasCommunityProfile: false });
const me = () => ok({ profile, verification: [] });

test('shows the app once the session is back, and fills it from the server', async () => {
  const { market, paths } = start({ token: tokens, gateway, me });
  expect(screen.toJSON()).toBeNull();
  await run(100);
  expect(screen.getByText('["active","not_set",70,true]')).toBeTruthy();
  expect(paths().sort()).toEqual(['gateway', 'me', 'token']);
  expect(market.updateCountry).toHaveBeenCalledWith('JP');
});

test('without a network it offers to try again and keeps the session', async () => {
  const answers: Parameters<typeof start>[0] = {};
  start(answers);
  await run(1000);
  expect(await getStoredString(storeKey.refreshToken)).toBe('r1');

  Object.assign(answers, { token: tokens, gateway, me });
  fireEvent.press(screen.getByText('다시 시도.t'));
  await run(100);
  expect(screen.getByText('["active","not_set",70,true]')).toBeTruthy();
});

test('a refused renewal signs out and says so', async () => {
  const token = jest.fn(tokens);
  const { apiClient, popup, market, paths } = start({
    token,
    gateway,
    me,
    badge: () => refuse(401, 'token_expired_error'),
  });
  await run(100);
  token.mockReturnValue(refuse(401, 'refresh_token_expired_error'));
  const call = apiClient.get('/api/mirvo/badge').catch(() => 'failed');
  await run(400);
  expect(await call).toBe('failed');
  expect(popup.open).not.toHaveBeenCalled();
  await run(200);
  expect(popup.open).toHaveBeenCalledWith(
    expect.objectContaining({ title: '세션이 만료되었어요.t' }),
  );
  expect(screen.getByText('[null,null,null,false]')).toBeTruthy();
  expect(market.activateGuestMode).toHaveBeenCalledTimes(1);
  expect(paths().filter((path) => path === 'token')).toHaveLength(2);
});

test('who has taken the deletion back is not put back to it by the next news of the profile', async () => {
  const pending = () => ok({ userState: 'delete_pending', hasCommunityProfile: false });
  const gatewayAnswer = jest.fn(gateway);
  start({ token: tokens, gateway: gatewayAnswer, me });
  await run(100);
  act(() => sessionStore.store({ userStateMeta: estimateDeletionTime() }));
  gatewayAnswer.mockImplementation(pending);
  await act(() => queryClient.refetchQueries({ queryKey: QueryKey.AuthGateway }));
  await run(100);
  expect(screen.getByText('["delete_pending","not_set",70,true]')).toBeTruthy();

  fireEvent.press(screen.getByText(/delete_pending/));
  await run(100);
  act(() => void changeOwnProfile(queryClient, (own) => ({ ...own, age: 31 })));
  await run(100);
  expect(screen.getByText('["active","not_set",70,true]')).toBeTruthy();
});

test('the date from an own try long ago doesn’t pass for that of a deletion elsewhere', async () => {
  const gatewayAnswer = jest.fn(gateway);
  start({ token: tokens, gateway: gatewayAnswer, me });
  await run(100);
  act(() => sessionStore.store({ userStateMeta: estimateDeletionTime() }));
  jest.setSystemTime(Date.now() + 24 * 60 * 60_000);
  gatewayAnswer.mockReturnValue(ok({ userState: 'delete_pending', hasCommunityProfile: false }));
  await act(() => queryClient.refetchQueries({ queryKey: QueryKey.AuthGateway }));
  await run(3000);
  expect(screen.getByText('[null,null,null,false]')).toBeTruthy();
});
