import type { NativeStackNavigationOptions } from 'expo-router';

import { MirvoColor } from '@/ui/tokens/colors';

export const gestureOptions = (enabled: boolean): NativeStackNavigationOptions => ({
  gestureEnabled: enabled,
  fullScreenGestureEnabled: enabled,
});

export const DEFAULT_STACK_OPTIONS: NativeStackNavigationOptions = {
  headerShown: false,
  ...gestureOptions(true),
  animation: 'ios_from_right',
  contentStyle: { backgroundColor: MirvoColor.White },
};

/** Rises from the bottom and is swiped down to close. */
export const VERTICAL_GESTURE_OPTIONS: NativeStackNavigationOptions = {
  animation: 'slide_from_bottom',
  gestureDirection: 'vertical',
};

/** For routes that draw nothing and leave at once. */
export const DEEPLINK_STACK_OPTIONS: NativeStackNavigationOptions = {
  animation: 'none',
  contentStyle: { backgroundColor: 'transparent' },
};
