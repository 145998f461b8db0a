import { Stack } from 'expo-router';

import { DEFAULT_STACK_OPTIONS } from '@/ui/navigation/stackPresets';

import { CommunitySuspensionRedirect } from './core/suspension/CommunitySuspensionRedirect';
import { KoreaOnlyBlocker } from './KoreaOnlyBlocker';

/** The community's screens that open above the main tabs. */
export const CommunityLayout = () => (
  <KoreaOnlyBlocker>
    <CommunitySuspensionRedirect>
      <Stack screenOptions={DEFAULT_STACK_OPTIONS} />
    </CommunitySuspensionRedirect>
  </KoreaOnlyBlocker>
);
