import { act, renderHook } from '@testing-library/react-native';

import { getAppState, watchAppState } from '@/platform/app-state';

import { useAppForegroundBackground } from './useAppForegroundBackground';

jest.mock('@/platform/app-state', () => ({ getAppState: jest.fn(), watchAppState: jest.fn() }));

type State = ReturnType<typeof getAppState>;

let listener: ((state: State) => void) | undefined;
const change = (...states: State[]) => act(() => states.forEach((state) => listener?.(state)));

beforeEach(() => {
  jest.mocked(getAppState).mockReturnValue('active');
  jest.mocked(watchAppState).mockImplementation((next) => {
    listener = next;
    return () => (listener = undefined);
  });
});

test('tells each way once, however many steps it takes', () => {
  const calls: string[] = [];
  renderHook(() =>
    useAppForegroundBackground({
      onForeground: () => calls.push('front'),
      onBackground: () => {
        calls.push('back');
        throw new Error('the caller failed');
      },
    }),
  );
  change('inactive', 'background', 'inactive', 'active', 'background');
  expect(calls).toEqual(['back', 'front', 'back']);
});

test('starts from the state at which it is switched on, with the latest callbacks', () => {
  const first = jest.fn();
  const latest = jest.fn();
  const { rerender } = renderHook(useAppForegroundBackground, {
    initialProps: { enabled: false, onForeground: first },
  });
  expect(listener).toBeUndefined();
  jest.mocked(getAppState).mockReturnValue('background');
  rerender({ enabled: true, onForeground: first });
  rerender({ enabled: true, onForeground: latest });
  change('active');
  expect(first).not.toHaveBeenCalled();
  expect(latest).toHaveBeenCalledTimes(1);
});
