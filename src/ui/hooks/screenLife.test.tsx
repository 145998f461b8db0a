import { act, renderHook } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import type { AppStateStatus } from 'react-native';

import { parsePayload, wrapPayload } from '@/core/navigation/routeParams';
import { useParams } from '@/core/navigation/useParams';
import { getAppState, watchAppState } from '@/platform/app-state';

import { useIsFocused } from './useIsFocused';
import { useRefreshControl } from './useRefreshControl';
import { useStaleRefresh } from './useStaleRefresh';

jest.mock('@/platform/app-state');

const MINUTE = 60_000;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Runs `useScreen` on a screen from which the test can move on and back. */
function renderScreen(useScreen: () => unknown) {
  const seen: unknown[] = [];
  const Home = () => {
    seen.push(useScreen());
    return null;
  };
  renderRouter({ _layout: () => <Stack />, index: Home, next: () => null }, { initialUrl: '/' });
  const go = (move: () => void) => act(async () => move());
  return {
    now: () => seen.at(-1),
    leave: () => go(() => router.push('/next')),
    comeBack: () => go(() => router.back()),
    wait: (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms)),
  };
}

test('a record reaches the next screen whole', async () => {
  const record = { profile: { id: 5, image: 'https://host.example/a%2Fb.jpg' }, from: 'community' };
  let received: unknown;
  const Next = () => {
    received = parsePayload(useParams().payload);
    return null;
  };
  renderRouter({ index: () => null, next: Next }, { initialUrl: '/' });
  await act(async () => router.push({ pathname: '/next', params: wrapPayload(record) }));
  expect(received).toEqual(record);
});

test('the focus flag follows the visits, and stays up with "once"', async () => {
  const screen = renderScreen(() => [useIsFocused(), useIsFocused({ once: true })]);
  await screen.wait(0);
  expect(screen.now()).toEqual([true, true]);
  await screen.leave();
  expect(screen.now()).toEqual([false, true]);
  await screen.comeBack();
  expect(screen.now()).toEqual([true, true]);
});

test('a visit shorter than the delay raises no flag', async () => {
  const screen = renderScreen(() => useIsFocused({ delay: 300, once: true }));
  await screen.wait(100);
  await screen.leave();
  await screen.wait(1000);
  expect(screen.now()).toBe(false);
  await screen.comeBack();
  await screen.wait(300);
  expect(screen.now()).toBe(true);
});

describe('refresh after a long absence', () => {
  const onStale = jest.fn();
  let tellAppState: (state: AppStateStatus) => void;

  beforeEach(() => {
    onStale.mockReset().mockResolvedValue(undefined);
    jest.mocked(getAppState).mockReturnValue('active');
    jest.mocked(watchAppState).mockImplementation((listener) => {
      tellAppState = listener;
      return () => undefined;
    });
  });

  const render = () => renderScreen(() => useStaleRefresh({ onStale }).isStaleRefreshing);

  test('an hour away reloads, a minute less does not', async () => {
    const screen = render();
    await screen.leave();
    await screen.wait(59 * MINUTE);
    await screen.comeBack();
    expect(onStale).not.toHaveBeenCalled();

    await screen.leave();
    await screen.wait(60 * MINUTE);
    onStale.mockRejectedValue(new Error('offline'));
    await screen.comeBack();
    expect(onStale).toHaveBeenCalledTimes(1);
    await screen.wait(1499);
    expect(screen.now()).toBe(true);
    await screen.wait(1);
    expect(screen.now()).toBe(false);
  });

  test('the absence counts from the earliest leaving, whatever the app does meanwhile', async () => {
    const screen = render();
    await screen.leave();
    await screen.wait(30 * MINUTE);
    act(() => tellAppState('background'));
    await screen.wait(20 * MINUTE);
    act(() => tellAppState('active'));
    expect(onStale).not.toHaveBeenCalled();
    await screen.wait(10 * MINUTE);
    await screen.comeBack();
    expect(onStale).toHaveBeenCalledTimes(1);
  });
});

test.each([
  ['succeeds', (): Promise<void> => new Promise((end) => setTimeout(end, 100)), 400],
  ['fails', (): Promise<void> => Promise.reject(new Error('offline')), 1],
  ['never ends', (): Promise<void> => new Promise(() => undefined), 70_000],
])('the refresh spinner stops when the reload %s', async (_case, onRefetch, after) => {
  const { result } = renderHook(() => useRefreshControl({ onRefetch }));
  act(() => void result.current.handleRefresh().catch(() => undefined));
  expect(result.current.isRefreshing).toBe(true);
  await act(() => jest.advanceTimersByTimeAsync(after - 1));
  const wasRefreshing = result.current.isRefreshing;
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect([wasRefreshing, result.current.isRefreshing]).toEqual([after === 400, false]);
});
