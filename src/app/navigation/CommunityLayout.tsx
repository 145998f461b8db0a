import { Redirect, Stack } from 'expo-router';

import { useCountry } from '@/core/market';
import { DEFAULT_STACK_OPTIONS } from '@/ui/navigation/stackPresets';

/** The community exists in Korea only. */
export function CommunityLayout() {
  const { isKorea } = useCountry();
  return isKorea ? <Stack screenOptions={DEFAULT_STACK_OPTIONS} /> : <Redirect href="/" />;
}
