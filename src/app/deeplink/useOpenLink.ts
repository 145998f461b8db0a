import { useNavigationContainerRef, usePathname } from 'expo-router';

import { gateUser } from '@/app/navigation/userStateGate';
import { isWebAddress } from '@/core/bridge/pageAddress';
import { isRoute } from '@/core/navigation/isRoute';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useSession } from '@/core/session';
import { deviceLinking } from '@/platform/linking';

import { isCovered } from './isCovered';
import { isTabRoute, toRoutePath } from './linkRules';

const isChatRoom = (path: string) => path.includes('chat-room');

/**
 * Gives the step that follows the link of a banner, a notification or an attribution. A screen that is open
 * comes to the front, any other lies on top of what the user was doing. `arrivedOn` is where a banner came:
 * one chat room takes the place of another instead of piling up on it.
 */
export function useOpenLink() {
  const container = useNavigationContainerRef();
  const shownPath = usePathname();
  // A push that starts the app comes before the gate knows enough; the gate then sees to the link itself.
  const belongsElsewhere = typeof gateUser(useSession()) === 'object';

  return (link: string, arrivedOn = ''): void => {
    if (isWebAddress(link)) return safeRouter.navigate(link);
    const path = toRoutePath(link) || ScreenName.RootScreen;
    if (!isRoute(path)) return void deviceLinking.openUrl(link);
    if ([path, arrivedOn, shownPath].every(isChatRoom)) return safeRouter.replace(path);
    if (isTabRoute(path) && belongsElsewhere) return undefined;

    const mainStack = container.current?.getRootState()?.routes[0]?.state;
    if (isCovered(mainStack, isTabRoute(path) ? 'main' : path)) return safeRouter.dismissTo(path);
    return safeRouter.navigate(path);
  };
}
