import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { userEvent } from '@/core/analytics';
import { convertToScreenName } from '@/core/navigation/convertToScreenName';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { readText } from '@/core/navigation/routeParams';
import { useScreenParams } from '@/core/navigation/useParams';
import { useIsFocused } from '@/ui/hooks/useIsFocused';
import { useLocationPermission } from '@/ui/hooks/useLocationPermission';

import { NearbyContextProvider } from '../state/NearbyContext';
import { NearbyContainer } from './NearbyContainer';
import { NearbyLocationPermissionView } from './NearbyLocationPermissionView';

/** The first look at the tab must not disturb its sliding in. */
const FIRST_LOOK_DELAY = 300;

/** People around the user, for who lets the app know where that is. */
export function NearbyScreen() {
  const hasBeenFocused = useIsFocused({ once: true, delay: FIRST_LOOK_DELAY });
  const { eventLogSource = 'home_tab' } = useScreenParams({ eventLogSource: readText });
  const isCurrentScreen = convertToScreenName(usePathname()) === ScreenName.NearbyTopTabScreen;
  const { isAgreeLocationPermission, refetchLocationPermission } = useLocationPermission({
    isRequest: true,
  });

  useEffect(() => {
    if (hasBeenFocused)
      userEvent.log('enter_nearby_page', { source: eventLogSource }, ['amplitude']);
  }, [hasBeenFocused, eventLogSource]);

  const askForPermission = useEffectEvent(() => void refetchLocationPermission());
  useEffect(() => {
    if (hasBeenFocused) askForPermission();
  }, [hasBeenFocused]);
  // The user may come back from the system's settings.
  useAppForegroundBackground({
    enabled: hasBeenFocused && isCurrentScreen,
    onForeground: () => void refetchLocationPermission(),
  });

  if (!hasBeenFocused) return null;
  return isAgreeLocationPermission ? (
    <NearbyContextProvider>
      <NearbyContainer />
    </NearbyContextProvider>
  ) : (
    <NearbyLocationPermissionView />
  );
}
