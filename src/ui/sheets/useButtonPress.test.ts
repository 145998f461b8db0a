import { act, renderHook } from '@testing-library/react-native';

import { LATEST_END_MS } from './closingWatch';
import { useButtonPress } from './useButtonPress';

jest.mock('@/core/crash');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a button runs once while its sheet goes down, and again for a sheet that was caught', async () => {
  const close = jest.fn();
  const onPress = jest.fn(() => true);
  const { result } = renderHook(() => useButtonPress(close));
  const press = () => act(() => result.current.press({ label: 'pay', onPress }));

  await press();
  await press();
  expect([onPress, close].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  jest.advanceTimersByTime(LATEST_END_MS);
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
});
