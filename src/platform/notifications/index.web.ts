import { createListeners } from '@/platform/createListeners';

import type { NotificationTap, SystemNotifications } from './types';

const taps = createListeners<[NotificationTap]>();

/** The browser's own notifications, for users who have allowed them. */
export const systemNotifications: SystemNotifications = {
  hideWhileInUse: () => undefined,
  present: async ({ body, data }) => {
    if (!('Notification' in globalThis) || Notification.permission !== 'granted') return;
    const notification = new Notification(document.title, { body });
    const identifier = `${Date.now()}-${Math.random()}`;
    notification.onclick = () => {
      window.focus();
      notification.close();
      taps.tell({ identifier, data });
    };
  },
  onTap: taps.add,
  takeLastTap: async () => undefined,
  clearBadge: async () => undefined,
};
