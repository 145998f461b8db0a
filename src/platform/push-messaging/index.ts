import * as firebase from '@react-native-firebase/messaging';

import type { PushMessaging, PushMessagingOptions } from './types';

const { AUTHORIZED, PROVISIONAL, NOT_DETERMINED } = firebase.AuthorizationStatus;

export function openPushMessaging(_options: PushMessagingOptions): PushMessaging {
  const messaging = firebase.getMessaging();
  return {
    getToken: () => firebase.getToken(messaging),
    deleteToken: () => firebase.deleteToken(messaging),
    requestPermission: async () => {
      const status = await firebase.requestPermission(messaging);
      if (status === AUTHORIZED || status === PROVISIONAL) return 'granted';
      return status === NOT_DETERMINED ? 'undetermined' : 'denied';
    },
    onMessage: (listener) => firebase.onMessage(messaging, listener),
    onTokenRefresh: (listener) => firebase.onTokenRefresh(messaging, listener),
    setBackgroundMessageHandler: (handler) =>
      firebase.setBackgroundMessageHandler(messaging, handler),
    getInitialNotification: () => firebase.getInitialNotification(messaging),
    onNotificationOpenedApp: (listener) => firebase.onNotificationOpenedApp(messaging, listener),
    isDeviceRegisteredForRemoteMessages: () =>
      firebase.isDeviceRegisteredForRemoteMessages(messaging),
    registerDeviceForRemoteMessages: () => firebase.registerDeviceForRemoteMessages(messaging),
  };
}
