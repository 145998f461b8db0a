import { createListeners } from '@/platform/createListeners';

import type { PushMessage, PushMessaging, PushMessagingOptions, PushPermission } from './types';

declare global {
  /**
   * Hands this page a push message as the server would send it, for example
   * `__push({ data: { type: 'receive_like', display: '{"internal_body":"…"}' } })`.
   * Local builds only.
   */
  var __push: ((message: PushMessage) => void) | undefined;
}

/** Without the app's prefix: a token belongs to the installation, and signing out deletes it by itself. */
const tokenKey = 'push.token';

const permissions: Record<NotificationPermission, PushPermission> = {
  granted: 'granted',
  denied: 'denied',
  default: 'undetermined',
};

/** No server sends to a browser: this one keeps a token of its own and takes messages from `__push`. */
export function openPushMessaging({ isLocal }: PushMessagingOptions): PushMessaging {
  const messages = createListeners<[PushMessage]>();
  const tokens = createListeners<[string]>();
  let handleInBackground: ((message: PushMessage) => Promise<void>) | undefined;

  if (isLocal) {
    globalThis.__push = (message) => {
      if (document.visibilityState === 'visible') messages.tell(message);
      else void handleInBackground?.(message);
    };
  }

  return {
    getToken: async () => {
      const stored = localStorage.getItem(tokenKey);
      if (stored) return stored;
      const token = `web-${Math.random().toString(36).slice(2)}`;
      localStorage.setItem(tokenKey, token);
      tokens.tell(token);
      return token;
    },
    deleteToken: async () => localStorage.removeItem(tokenKey),
    requestPermission: async () =>
      'Notification' in globalThis ? permissions[await Notification.requestPermission()] : 'denied',
    onMessage: messages.add,
    onTokenRefresh: tokens.add,
    setBackgroundMessageHandler: (handler) => {
      handleInBackground = handler;
    },
    getInitialNotification: async () => null,
    onNotificationOpenedApp: () => () => undefined,
    isDeviceRegisteredForRemoteMessages: () => true,
    registerDeviceForRemoteMessages: async () => undefined,
  };
}
