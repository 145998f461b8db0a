import { act, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import { initI18n } from '@/core/i18n';

import { LoadingModal } from './LoadingModal';

// The router's test tools bring a Reanimated of their own, which can't turn it.
jest.mock('@/ui/components/LoadingIndicator', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  return { LoadingIndicator: () => <Text>turning</Text> };
});

beforeAll(() => initI18n('ko'));

test('a screen at work holds back no other screen', async () => {
  jest.useFakeTimers();
  renderRouter(
    { _layout: () => <Stack />, index: () => <LoadingModal visible />, next: () => null },
    { initialUrl: '/' },
  );
  const isShown = () => screen.queryByText('turning') !== null;
  const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
  await pass();
  expect(isShown()).toBe(true);
  await act(async () => router.push('/next'));
  await pass();
  expect(isShown()).toBe(false);
  await act(async () => router.back());
  await pass();
  expect(isShown()).toBe(true);
});
