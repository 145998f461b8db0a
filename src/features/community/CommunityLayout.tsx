import { Stack } from 'expo-router';

import { StackNavigationView } from '@/ui/components/StackNavigationView';
import { DEFAULT_STACK_OPTIONS } from '@/ui/navigation/stackPresets';

import { CommunityMembersOnly } from './CommunityMembersOnly';
import { CommunitySuspensionRedirect } from './core/suspension/CommunitySuspensionRedirect';
import { KoreaOnlyBlocker } from './KoreaOnlyBlocker';

/** The community's screens that open above the main tabs. */
export const CommunityLayout = () => (
  <KoreaOnlyBlocker>
    <CommunityMembersOnly Frame={StackNavigationView}>
      <CommunitySuspensionRedirect>
        <Stack screenOptions={DEFAULT_STACK_OPTIONS} />
      </CommunitySuspensionRedirect>
    </CommunityMembersOnly>
  </KoreaOnlyBlocker>
);
