import { Stack } from 'expo-router';

import { KoreaOnlyBlocker } from '@/features/community/KoreaOnlyBlocker';
import { DEFAULT_STACK_OPTIONS } from '@/ui/navigation/stackPresets';

export const CommunityLayout = () => (
  <KoreaOnlyBlocker>
    <Stack screenOptions={DEFAULT_STACK_OPTIONS} />
  </KoreaOnlyBlocker>
);
