import { act } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect, useState } from 'react';

import { SessionContext } from '@/core/session';
import type { Session } from '@/core/session';

import { StatsigProvider } from './StatsigProvider';

// The router's test kit has a stand-in for animations that the view's button can't use.
jest.mock('./InitDataStatusView', () => ({ InitDataStatusView: () => null }));

const profile = { userId: 7, gender: 'M', age: 30, createdAt: '2026-01-01T00:00:00Z' };
const member = {
  hasSigninUserSession: true,
  initData: { gateway: { data: { userState: 'active' } }, myProfile: { data: { profile } } },
} as unknown as Session;
const guest = { hasSigninUserSession: false } as Session;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("the next user doesn't meet the screens that the last one left open", async () => {
  const opened: string[] = [];
  const createScreen = (name: string) => () => {
    useEffect(() => void opened.push(name), []);
    return null;
  };
  let setSession = (_: Session) => {};
  function Layout() {
    const [session, set] = useState(member);
    setSession = set;
    return (
      <SessionContext value={session}>
        <StatsigProvider>
          <Stack />
        </StatsigProvider>
      </SessionContext>
    );
  }

  renderRouter(
    { _layout: Layout, index: createScreen('index'), card: createScreen('card') },
    { initialUrl: '/' },
  );
  await act(async () => undefined);
  await act(async () => router.push('/card'));
  await act(async () => setSession(guest));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(opened).toEqual(['index', 'card', 'index']);
});
