import { Redirect, Stack } from 'expo-router';

import { useSession } from '@/core/session';
import { DEFAULT_STACK_OPTIONS } from '@/ui/navigation/stackPresets';

import { gateUser } from './userStateGate';

/** The user-state gate: whoever doesn't belong on the main tabs is sent where they do. */
export function ActiveLayout() {
  const target = gateUser(useSession());
  if (target === 'unknown') return null;
  if (target !== 'main') return <Redirect href={`/${target.redirect}`} />;
  return (
    <Stack screenOptions={DEFAULT_STACK_OPTIONS}>
      <Stack.Screen name="index" options={{ animation: 'fade' }} />
      <Stack.Screen name="main" options={{ animation: 'fade' }} />
    </Stack>
  );
}
