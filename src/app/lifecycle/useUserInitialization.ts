import { useEffect, useRef } from 'react';

import { userEvent } from '@/core/analytics';
import type { EventProperties } from '@/core/analytics';
import { useAppVersion } from '@/core/config/useAppVersion';
import { useSession } from '@/core/session';
import { useLocationPermission } from '@/ui/hooks/useLocationPermission';
import { useMessagingPermission } from '@/ui/hooks/useMessagingPermission';
import { useSetting } from '@/ui/hooks/useSetting';

import { useIosTrackingPermission } from './useIosTrackingPermission';
import { areSameProperties, getDeviceProperties, getProfileProperties } from './userProperties';

/** Tells analytics who a member is, once everything about them is known, and again when it changes. */
export function useUserInitialization() {
  const { hasSigninUserSession, initData } = useSession();
  const version = useAppVersion();
  const { setting } = useSetting({ enabled: hasSigninUserSession });
  const { isAgreeLocationPermission } = useLocationPermission({ enabled: hasSigninUserSession });
  const { isAgreeNotificationPermission } = useMessagingPermission({
    enabled: hasSigninUserSession,
  });
  // No property depends on the answer, so nobody is bothered with the question.
  useIosTrackingPermission({ enabled: false });
  const remembered = useRef<EventProperties>(undefined);

  useEffect(() => {
    if (!initData) remembered.current = undefined;
    if (!hasSigninUserSession || !initData || !version || !setting) return;
    if (isAgreeLocationPermission === undefined || isAgreeNotificationPermission === undefined) {
      return;
    }
    const properties = getProfileProperties(initData);
    const facts = { setting, version, isAgreeLocationPermission, isAgreeNotificationPermission };
    if (!remembered.current || !areSameProperties(remembered.current, properties)) {
      const userId = String(initData.myProfile.data.profile.userId);
      const deviceProperties = remembered.current ? {} : getDeviceProperties(facts);
      userEvent.updateUserProperties(userId, { ...properties, ...deviceProperties });
    }
    remembered.current = properties;
  }, [
    hasSigninUserSession,
    initData,
    version,
    setting,
    isAgreeLocationPermission,
    isAgreeNotificationPermission,
  ]);
}
