import { useEffect } from 'react';

import { systemNotifications } from '@/platform/notifications';
import type { NotificationTap } from '@/platform/notifications/types';

import { logNotificationClick, openPushLink } from './openPushLink';
import { readNotificationTap } from './readNotificationTap';

/** A tap that opened the app arrives twice: as the last tap and through the listener. */
const handledTaps = new Set<string>();

function handleTap(tap: NotificationTap) {
  if (handledTaps.has(tap.identifier)) return;
  const { type, link } = readNotificationTap(tap);
  if (!link) return;
  handledTaps.add(tap.identifier);
  openPushLink(link);
  logNotificationClick(type);
}

/** Opens the screen that a tapped system notification names; taps that come before wait for `enabled`. */
export function useNotificationResponse({ enabled }: { enabled: boolean }): void {
  useEffect(() => {
    if (!enabled) return undefined;
    const stopListening = systemNotifications.onTap(handleTap);
    systemNotifications.takeLastTap().then(
      (tap) => tap && handleTap(tap),
      () => undefined,
    );
    return stopListening;
  }, [enabled]);
}
