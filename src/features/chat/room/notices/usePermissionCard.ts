import { useEffect, useState } from 'react';

import { userEvent } from '@/core/analytics';
import { calculateDateDifferenceFromNow } from '@/core/dates/relativeTime';
import { useAppForegroundBackground } from '@/core/navigation/useAppForegroundBackground';
import { getStoredString, setStoredString, storeKey } from '@/core/storage';
import { useMessagingPermission } from '@/ui/hooks/useMessagingPermission';
import { useSetting } from '@/ui/hooks/useSetting';

const REST_DAYS = 7;

const wasClosedLately = (closedAt: string) =>
  closedAt !== '' && calculateDateDifferenceFromNow(closedAt) <= REST_DAYS;

/** Whether to ask the user for notifications of new messages; after a refusal not before a week is over. */
export function usePermissionCard() {
  const [isShow, setIsShow] = useState(false);
  const { isAgreeNotificationPermission: isAgreed, refetchMessagingPermission } =
    useMessagingPermission();
  const isWanted = useSetting().setting?.newMessageConnection ?? false;

  useEffect(() => {
    let isCurrent = true;
    const decide = async () => {
      const closedAt = await getStoredString(storeKey.notificationPermissionGuideLastClosedDate);
      if (isCurrent && !wasClosedLately(closedAt)) setIsShow(isWanted && !isAgreed);
    };
    // Without the device's storage the card stays as it is.
    decide().catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, [isAgreed, isWanted]);

  useEffect(() => {
    if (isAgreed === undefined) return;
    userEvent.putUserProperties({ is_agree_notification_permission: isAgreed });
  }, [isAgreed]);

  // The user may come from the system's settings.
  useAppForegroundBackground({ onForeground: () => void refetchMessagingPermission() });

  const close = () => {
    setIsShow(false);
    const now = new Date().toISOString();
    setStoredString(storeKey.notificationPermissionGuideLastClosedDate, now).catch(() => undefined);
  };
  return { isShow, close };
}
