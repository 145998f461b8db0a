import { useEffect, useState } from 'react';

import { userEvent } from '@/core/analytics';
import { getStoredBoolean, setStoredBoolean, storeKey } from '@/core/storage';
import { useIsFocused } from '@/ui/hooks/useIsFocused';

import { useExploreNavigation } from '../tags/useExploreNavigation';
import { ExploreCoverView } from './ExploreCoverView';
import { ExploreOnboardingOverlay } from './ExploreOnboardingOverlay';
import { ExploreTagContainer } from './ExploreTagContainer';

/** True once in the life of an installation, until it is closed. */
function useFirstVisit() {
  const [isFirstVisit, setIsFirstVisit] = useState(false);
  useEffect(() => {
    async function check() {
      if (await getStoredBoolean(storeKey.exploreOnboardingGuideShown)) return;
      setIsFirstVisit(true);
      await setStoredBoolean(storeKey.exploreOnboardingGuideShown, true);
    }
    // Without the device's storage the explanation comes once more.
    check().catch(() => undefined);
  }, []);
  return { isFirstVisit, endFirstVisit: () => setIsFirstVisit(false) };
}

/** People by the tags on their profiles. */
export function ExploreTopTabScreen() {
  const hasBeenFocused = useIsFocused({ once: true });
  const { isFirstVisit, endFirstVisit } = useFirstVisit();
  const { isProfileSetupComplete, navigateToProfileSetup } = useExploreNavigation();

  useEffect(() => {
    if (hasBeenFocused) userEvent.log('enter_explore_page', {}, ['amplitude']);
  }, [hasBeenFocused]);

  // The tab is built together with the home screen, long before anybody may look at it.
  if (!hasBeenFocused) return null;
  if (isFirstVisit) return <ExploreOnboardingOverlay onClose={endFirstVisit} />;
  return isProfileSetupComplete ? (
    <ExploreTagContainer />
  ) : (
    <ExploreCoverView onPress={navigateToProfileSetup} />
  );
}
