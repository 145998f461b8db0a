import { useEffect, useEffectEvent } from 'react';

import { systemNotifications } from '@/platform/notifications';
import type { NotificationTap } from '@/platform/notifications/types';

import { logNotificationClick } from './logNotificationClick';
import { readNotificationTap } from './readNotificationTap';

/** A tap that opened the app arrives twice: as the last tap and through the listener. */
const handledTaps = new Set<string>();

type TapOptions = { enabled: boolean; openLink: (link: string) => void };

/** Opens the screen that a tapped system notification names; taps that come before wait for `enabled`. */
export function useNotificationResponse({ enabled, openLink }: TapOptions): void {
  const handleTap = useEffectEvent((tap: NotificationTap) => {
    if (handledTaps.has(tap.identifier)) return;
    const { type, link } = readNotificationTap(tap);
    if (!link) return;
    handledTaps.add(tap.identifier);
    openLink(link);
    logNotificationClick(type);
  });

  useEffect(() => {
    if (!enabled) return undefined;
    const stopListening = systemNotifications.onTap((tap) => handleTap(tap));
    systemNotifications.takeLastTap().then(
      (tap) => tap && handleTap(tap),
      () => undefined,
    );
    return stopListening;
  }, [enabled]);
}
