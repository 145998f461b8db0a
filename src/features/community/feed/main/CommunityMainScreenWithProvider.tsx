import { usePathname } from 'expo-router';
import { useEffect, useRef } from 'react';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';

import { CommunitySuspensionBlocker } from '../../core/suspension/CommunitySuspensionBlocker';
import { CommunityMembersOnly } from '../../CommunityMembersOnly';
import { KoreaOnlyBlocker } from '../../KoreaOnlyBlocker';
import { isOtherMainTab } from './categories';
import { CommunityMainOnboardingOverlay } from './CommunityMainOnboardingOverlay';
import { CommunityMainProvider } from './CommunityMainProvider';
import { CommunityMainScreen } from './CommunityMainScreen';
import { useFirstVisit } from './useFirstVisit';

/** Takes the user away from the community, to where they were before. */
function useLeaveCommunity() {
  const pathname = usePathname();
  const lastTab = useRef<string>(undefined);
  useEffect(() => {
    if (isOtherMainTab(pathname)) lastTab.current = pathname;
  }, [pathname]);

  return () => {
    if (safeRouter.canDismiss()) safeRouter.dismissTo(ScreenName.HomeTabScreen);
    else safeRouter.navigate(lastTab.current ?? ScreenName.HomeTabScreen);
  };
}

/** The community tab. */
export function CommunityMainScreenWithProvider() {
  const { isFirstVisit, endFirstVisit } = useFirstVisit();
  const leave = useLeaveCommunity();
  return (
    <KoreaOnlyBlocker>
      <CommunityMembersOnly>
        <CommunitySuspensionBlocker onDismiss={leave}>
          <CommunityMainProvider>
            <CommunityMainScreen />
            {isFirstVisit && <CommunityMainOnboardingOverlay onClose={endFirstVisit} />}
          </CommunityMainProvider>
        </CommunitySuspensionBlocker>
      </CommunityMembersOnly>
    </KoreaOnlyBlocker>
  );
}
