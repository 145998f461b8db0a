import { useNavigationContainerRef } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useDeeplink } from '@/app/deeplink/DeeplinkProvider';
import { isSignupResumedAt } from '@/app/deeplink/isSignupResumedAt';
import { isSignUpRoute, isTabRoute } from '@/app/deeplink/linkRules';
import { lateScreens } from '@/app/screens/laterScreen';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useSession } from '@/core/session';
import type { UserState } from '@/core/session/session';
import { sleep } from '@/core/sleep';

import { useResetRootNavigation } from './useResetRootNavigation';
import { gateUser, staysInPlace } from './userStateGate';

/** Gives the gate of the new stack time to lead somewhere that the linked screen can lie on. */
const linkDelayMs = 200;

/**
 * Starts the main stack anew whenever the user's state changes, then opens the link that opened the app.
 */
export function useUserStateGate() {
  const session = useSession();
  const { userState, gender, hasSigninUserSession } = session;
  const { initialDeeplinkUrl, consumeInitialDeeplink, linkForMemberRef } = useDeeplink();
  const container = useNavigationContainerRef();
  const resetRootNavigation = useResetRootNavigation();
  const rememberedState = useRef<UserState>(undefined);
  const heldLink = useRef<string>(undefined);
  const [isReadyForLinks, setIsReadyForLinks] = useState(false);

  /** Phones give the link to the router as well, whose stack would begin with the linked screen. */
  const emptyMainStack = useEffectEvent(() => {
    const { routes = [] } = container.current?.getRootState() ?? {};
    container.current?.resetRoot({ routes: routes.map(({ key, name }) => ({ key, name })) });
  });

  useEffect(() => {
    if (!initialDeeplinkUrl) return;
    heldLink.current = initialDeeplinkUrl;
    emptyMainStack();
    consumeInitialDeeplink();
  }, [initialDeeplinkUrl, consumeInitialDeeplink]);

  const openHeldLink = async () => {
    const link = heldLink.current;
    heldLink.current = undefined;
    if (!link) return;
    // The tabs' own gate would open the user's screen a second time.
    if (isTabRoute(link) && typeof gateUser(session) === 'object') return;
    if (userState === 'sign_up_progressing' && (await isSignupResumedAt(link))) return;
    // Without the tabs in place, a link to one of them would lay a second set over the first.
    await lateScreens.getPart().catch(() => undefined);
    await sleep(linkDelayMs);
    safeRouter.push(link);
  };

  /** A guest's link shows on the intro, and again on top of home after the sign-in. */
  const passLinkOn = () => {
    if (hasSigninUserSession) heldLink.current ??= linkForMemberRef.current;
    const isForLater = !userState && heldLink.current && !isSignUpRoute(heldLink.current);
    linkForMemberRef.current = isForLater ? heldLink.current : undefined;
  };

  const runGate = useEffectEvent(() => {
    const previous = rememberedState.current;
    rememberedState.current = userState;
    if (staysInPlace(previous, userState, gender)) return;

    if (!resetRootNavigation()) {
      if (safeRouter.canDismiss()) safeRouter.dismissAll();
      safeRouter.replace(ScreenName.RootScreen);
    }
    passLinkOn();
    void openHeldLink();
    void sleep(linkDelayMs).then(() => setIsReadyForLinks(true));
  });

  useEffect(() => {
    if (initialDeeplinkUrl) return undefined;
    const hasMainStack = container.current?.getRootState()?.routes[0]?.state !== undefined;
    if (hasMainStack) return runGate();
    // At the very first run the main stack is drawn but not yet part of the navigation state.
    const stop = container.current?.addListener('state', () => {
      stop?.();
      runGate();
    });
    return stop;
  }, [container, initialDeeplinkUrl, userState, gender]);

  return {
    isTakingLinkOver: initialDeeplinkUrl !== undefined,
    /** Whatever is opened before would go with the stack that the first reset takes away. */
    isReadyForLinks,
  };
}
