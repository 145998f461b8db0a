import { act } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect, useState } from 'react';

import { DeeplinkProvider } from '@/app/deeplink/DeeplinkProvider';
import { SessionContext } from '@/core/session';
import type { Session } from '@/core/session';

import { useUserStateGate } from './useUserStateGate';

jest.mock('@/platform/secure-store');
jest.mock('@/platform/opening-link', () => ({ openingLink: 'mirvo://web-view?url=a' }));

const member = { userState: 'active', gender: 'F', hasSigninUserSession: true } as Session;

function MainStack() {
  const { isTakingLinkOver } = useUserStateGate();
  return isTakingLinkOver ? null : <Stack />;
}

/** The app comes to its main stack late, once it knows its market and its user. */
function App() {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), 50);
    return () => clearTimeout(timer);
  }, []);
  return (
    <SessionContext value={member}>
      <DeeplinkProvider>{isReady && <MainStack />}</DeeplinkProvider>
    </SessionContext>
  );
}

test('a link that opens the app shows its screen once, on top of home', async () => {
  const onMount = jest.fn();
  const LinkedScreen = () => {
    useEffect(onMount, []);
    return null;
  };
  // Phones give the link to the router too.
  const app = renderRouter(
    {
      _layout: App,
      '(active)/_layout': () => <Stack />,
      '(active)/index': () => null,
      'web-view': LinkedScreen,
    },
    { initialUrl: '/web-view?url=a' },
  );
  for (let wait = 0; wait < 10; wait++) await act(() => jest.advanceTimersByTimeAsync(50));
  expect(app.getPathnameWithParams()).toBe('/web-view?url=a');
  expect(app.getRouterState()?.routes[0]?.state?.routes.map(({ name }) => name)).toEqual([
    '(active)',
    'web-view',
  ]);
  expect(onMount).toHaveBeenCalledTimes(1);
});
