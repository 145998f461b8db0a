import { act, renderHook } from '@testing-library/react-native';

import { useAnimatedVisibility } from './useAnimatedVisibility';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('draws an element until it has faded out, and a show in between keeps it drawn', () => {
  const { result, rerender } = renderHook(useAnimatedVisibility, {
    initialProps: { isVisible: false, duration: 200, delay: 100 },
  });
  const drawnAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms));
    return result.current.visible;
  };
  const show = (isVisible: boolean) => rerender({ isVisible, duration: 200, delay: 100 });

  expect(drawnAfter(1000)).toBe(false);
  show(true);
  expect(drawnAfter(0)).toBe(true);
  show(false);
  expect(drawnAfter(250)).toBe(true);
  show(true);
  expect(drawnAfter(1000)).toBe(true);
  show(false);
  expect(drawnAfter(290)).toBe(true);
  expect(drawnAfter(20)).toBe(false);
});
