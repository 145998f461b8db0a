import * as firebase from '@react-native-firebase/messaging';

import { permissions } from '@/platform/permissions';

import type { PushMessaging, PushMessagingOptions } from './types';

export function openPushMessaging(_options: PushMessagingOptions): PushMessaging {
  const messaging = firebase.getMessaging();
  return {
    getToken: () => firebase.getToken(messaging),
    deleteToken: () => firebase.deleteToken(messaging),
    // The service's own call says "granted" on Android, whatever the user has answered.
    requestPermission: () => permissions.request('notification'),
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
