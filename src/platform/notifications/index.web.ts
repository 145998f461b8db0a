import type { NotificationTap, SystemNotifications } from './types';

const listeners = new Set<(tap: NotificationTap) => void>();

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
      for (const listener of listeners) listener({ identifier, data });
    };
  },
  onTap: (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  takeLastTap: async () => undefined,
  clearBadge: async () => undefined,
};
