import { Stack, useNavigationContainerRef } from 'expo-router';
import { useEffect } from 'react';

import { useOpenLink } from '@/app/deeplink/useOpenLink';
import { useSingularDeeplink } from '@/app/deeplink/useSingularDeeplink';
import { useForceUpdate } from '@/app/maintenance/useForceUpdate';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useNotificationResponse } from '@/core/push';
import { useSession } from '@/core/session';
import { useSplash } from '@/core/splash/useSplash';
import { isLabEnabled } from '@/core/updates/updateChannel';
import { holdAddress } from '@/platform/browser-history';
import {
  DEEPLINK_STACK_OPTIONS,
  DEFAULT_STACK_OPTIONS,
  gestureOptions,
  VERTICAL_GESTURE_OPTIONS,
} from '@/ui/navigation/stackPresets';

import { useDebugNavigationState } from './useDebugNavigationState';
import { useUserStateGate } from './useUserStateGate';

const fixedGroup = { ...gestureOptions(false), animation: 'fade' } as const;
const pinnedVertical = { ...gestureOptions(false), ...VERTICAL_GESTURE_OPTIONS };

const labRoutes = Object.values(ScreenName)
  .filter((path) => /^lab(\/|$)/.test(path))
  .map((path) => (path === ScreenName.LabScreen ? 'lab/index' : path));

/** The outermost navigator: every route group and every route beside them. */
export function MainStackNavigation() {
  const { userState } = useSession();
  const { hideSplash, isSplashFinished } = useSplash();
  const { isTakingLinkOver, isReadyForLinks } = useUserStateGate();
  useDebugNavigationState(useNavigationContainerRef());
  useForceUpdate();
  useNotificationResponse({ enabled: isReadyForLinks, openLink: useOpenLink() });
  useSingularDeeplink();

  useEffect(() => {
    if (userState && isSplashFinished) hideSplash();
  }, [userState, isSplashFinished, hideSplash]);

  useEffect(() => {
    holdAddress(false);
    return () => holdAddress(true);
  }, []);

  if (isTakingLinkOver) return null;

  return (
    <Stack screenOptions={DEFAULT_STACK_OPTIONS}>
      <Stack.Screen name="(active)" options={fixedGroup} />
      <Stack.Screen name="(sign_up_progressing)" options={gestureOptions(false)} />
      <Stack.Screen name="(delete_pending)" options={fixedGroup} />
      <Stack.Screen name="(suspended)" options={fixedGroup} />
      <Stack.Screen name="(review)" options={fixedGroup} />
      <Stack.Screen name="intro" options={{ animation: 'fade' }} />
      <Stack.Screen name="+not-found" options={DEEPLINK_STACK_OPTIONS} />
      <Stack.Screen name="action/[type]" options={DEEPLINK_STACK_OPTIONS} />
      <Stack.Screen name="my-page/profile/edit" options={VERTICAL_GESTURE_OPTIONS} />
      <Stack.Screen name="profile/edit/introduction" options={VERTICAL_GESTURE_OPTIONS} />
      <Stack.Screen name="profile/profileImage/edit" options={pinnedVertical} />
      <Stack.Screen name="prompt/profile-qna" options={pinnedVertical} />
      <Stack.Screen name="prompt/sync-qna" options={VERTICAL_GESTURE_OPTIONS} />
      <Stack.Screen name="modal-web-view" options={VERTICAL_GESTURE_OPTIONS} />
      <Stack.Screen name="qna-test/personality/index" options={VERTICAL_GESTURE_OPTIONS} />
      <Stack.Screen name="qna-test/personality/result" options={VERTICAL_GESTURE_OPTIONS} />
      <Stack.Screen name="gallery/index" options={VERTICAL_GESTURE_OPTIONS} />
      <Stack.Screen name="setting/account/delete" options={VERTICAL_GESTURE_OPTIONS} />
      <Stack.Screen name="identity-verification/on-boarding" options={VERTICAL_GESTURE_OPTIONS} />
      <Stack.Screen name="identity-verification/failed" options={VERTICAL_GESTURE_OPTIONS} />
      <Stack.Screen name="store-web-payment" options={gestureOptions(false)} />
      <Stack.Protected guard={isLabEnabled()}>
        {labRoutes.map((name) => (
          <Stack.Screen key={name} name={name} />
        ))}
      </Stack.Protected>
    </Stack>
  );
}
