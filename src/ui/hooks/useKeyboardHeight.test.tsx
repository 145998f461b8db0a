import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { DeviceEventEmitter, Platform } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { useKeyboardHeight } from './useKeyboardHeight';

const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 47, right: 0, bottom: 34, left: 0 };
const wrapper = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={{ frame, insets }}>{children}</SafeAreaProvider>
);

test.each([
  ['ios', 336],
  ['android', 302],
] as const)('on %s the keyboard covers the home indicator once', (os, height) => {
  jest.replaceProperty(Platform, 'OS', os);
  const { result } = renderHook(useKeyboardHeight, { wrapper });
  const tell = (event: string) =>
    act(() => void DeviceEventEmitter.emit(event, { endCoordinates: { height } }));
  tell('keyboardDidShow');
  expect(result.current).toBe(336);
  tell('keyboardDidHide');
  expect(result.current).toBe(0);
});
