import { Stack } from 'expo-router';

import { DEFAULT_STACK_OPTIONS, gestureOptions } from '@/ui/navigation/stackPresets';

/** Serves the groups for users in review and for pending deletions. */
export const PlainGroupLayout = () => <Stack screenOptions={DEFAULT_STACK_OPTIONS} />;

export const SignUpGroupLayout = () => (
  <Stack screenOptions={{ ...DEFAULT_STACK_OPTIONS, ...gestureOptions(false) }} />
);

export const SuspendedGroupLayout = () => (
  <Stack screenOptions={DEFAULT_STACK_OPTIONS}>
    <Stack.Screen name="mirvo/liveness/succeed" options={gestureOptions(false)} />
  </Stack>
);
