import type { NotificationTap } from '@/platform/notifications/types';

import { readDisplay, toText } from './pushContent';

/** The push type and the link of a tapped notification, whoever showed it. */
export function readNotificationTap({ trigger, data }: NotificationTap) {
  if (trigger?.type !== 'push') return { type: toText(data.type), link: toText(data.action) };
  const payload = trigger.payload ?? {};
  const shownLink = toText(readDisplay(payload)?.action);
  return { type: toText(payload.type), link: shownLink || toText(payload.ab_uri) };
}
