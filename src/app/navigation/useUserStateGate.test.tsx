import { act } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect, useState } from 'react';

import { DeeplinkProvider } from '@/app/deeplink/DeeplinkProvider';
import { useOpenLink } from '@/app/deeplink/useOpenLink';
import { userEvent } from '@/core/analytics';
import { useNotificationResponse } from '@/core/push/useNotificationResponse';
import { SessionContext } from '@/core/session';
import type { Session } from '@/core/session';
import { systemNotifications } from '@/platform/notifications';

import { useUserStateGate } from './useUserStateGate';

jest.mock('@/platform/secure-store');
jest.mock('@/platform/notifications', () => ({
  systemNotifications: { onTap: () => () => undefined, takeLastTap: jest.fn() },
}));
let mockOpeningLink: string | undefined;
jest.mock('@/platform/opening-link', () => ({
  openingLink: { read: () => mockOpeningLink, forget: () => undefined },
}));

const member = { userState: 'active', gender: 'F', hasSigninUserSession: true } as Session;

function MainStack() {
  const { isTakingLinkOver, isReadyForLinks } = useUserStateGate();
  useNotificationResponse({ enabled: isReadyForLinks, openLink: useOpenLink() });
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

const link = 'mirvo://web-view?url=a';

test.each([
  // Phones give the link to the router too.
  ['link', { openingLink: link, initialUrl: '/web-view?url=a' }],
  ['notification', { tap: { identifier: '1', data: { action: link } }, initialUrl: '/' }],
])('a %s that opens the app shows its screen once, on top of home', async (_, start) => {
  jest.spyOn(userEvent, 'log').mockImplementation();
  mockOpeningLink = 'openingLink' in start ? start.openingLink : undefined;
  const tap = 'tap' in start ? start.tap : undefined;
  jest.mocked(systemNotifications.takeLastTap).mockResolvedValue(tap);
  const onMount = jest.fn();
  const LinkedScreen = () => {
    useEffect(onMount, []);
    return null;
  };
  const app = renderRouter(
    {
      _layout: App,
      '(active)/_layout': () => <Stack />,
      '(active)/index': () => null,
      'web-view': LinkedScreen,
    },
    { initialUrl: start.initialUrl },
  );
  for (let wait = 0; wait < 10; wait++) await act(() => jest.advanceTimersByTimeAsync(50));
  expect(app.getPathnameWithParams()).toBe('/web-view?url=a');
  expect(app.getRouterState()?.routes[0]?.state?.routes.map(({ name }) => name)).toEqual([
    '(active)',
    'web-view',
  ]);
  expect(onMount).toHaveBeenCalledTimes(1);
});
