import { act } from '@testing-library/react-native';
import { Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { Linking } from 'react-native';

import { RootPage } from './RootPage';

const Screen = () => null;

const listen = jest.spyOn(Linking, 'addEventListener');

/** As the phone hands a link to an app that is running. */
const openLink = (url: string) => listen.mock.calls.forEach(([, listener]) => listener({ url }));

test('a link that only opens the app leaves the tabs as they are, once', async () => {
  const app = renderRouter({
    _layout: () => <Stack />,
    '(active)/_layout': () => <Stack />,
    '(active)/index': RootPage,
    '(active)/main/_layout': () => <Stack />,
    '(active)/main/home': Screen,
    setting: Screen,
  });
  for (const link of ['mirvo://', 'mirvo://setting', 'mirvo://']) {
    await act(() => jest.advanceTimersByTimeAsync(100));
    act(() => openLink(link));
  }
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(app.getPathname()).toBe('/main/home');
  const [active, ...others] = app.getRouterState()?.routes[0]?.state?.routes ?? [];
  expect(active?.state?.routes.map(({ name }) => name)).toEqual(['main']);
  expect(others).toEqual([]);
});
