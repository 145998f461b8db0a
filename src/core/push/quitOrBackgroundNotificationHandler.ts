import { systemNotifications } from '@/platform/notifications';
import type { PushMessage } from '@/platform/push-messaging/types';

import { isWhole, readPushContent, toText } from './pushContent';

/** Shows a message that arrives while the app is away; a tap on it finds its type and link. */
export async function quitOrBackgroundNotificationHandler({
  data = {},
  notification,
}: PushMessage): Promise<void> {
  // The system has already shown it.
  if (notification) return;
  const { text, link } = readPushContent(data) ?? {};
  if (!text || !isWhole(text)) return;
  await systemNotifications.present({
    body: text,
    data: { type: toText(data.type), action: link },
  });
}
