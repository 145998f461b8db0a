import { envConfig } from '@/core/config/envConfig';
import { openPushMessaging } from '@/platform/push-messaging';
import type { PushMessaging } from '@/platform/push-messaging/types';

export class FirebaseMessagingError extends Error {
  override name = 'FirebaseMessagingError';

  constructor(override cause: unknown) {
    super(cause instanceof Error ? cause.message : String(cause));
  }
}

function guard<Values extends unknown[], Result>(operation: (...values: Values) => Result) {
  return (...values: Values): Result => {
    try {
      return operation(...values);
    } catch (error) {
      throw new FirebaseMessagingError(error);
    }
  };
}

const guardAnswer =
  <Result>(operation: () => Promise<Result>) =>
  async (): Promise<Result> => {
    try {
      return await operation();
    } catch (error) {
      throw new FirebaseMessagingError(error);
    }
  };

/** Names the failures of the messaging service, so that reports tell them from the app's own. */
export const nameFailures = (messaging: PushMessaging): PushMessaging => ({
  getToken: guardAnswer(messaging.getToken),
  deleteToken: guardAnswer(messaging.deleteToken),
  requestPermission: guardAnswer(messaging.requestPermission),
  onMessage: guard(messaging.onMessage),
  onTokenRefresh: guard(messaging.onTokenRefresh),
  setBackgroundMessageHandler: guard(messaging.setBackgroundMessageHandler),
  getInitialNotification: guard(messaging.getInitialNotification),
  onNotificationOpenedApp: guard(messaging.onNotificationOpenedApp),
  isDeviceRegisteredForRemoteMessages: guard(messaging.isDeviceRegisteredForRemoteMessages),
  registerDeviceForRemoteMessages: guard(messaging.registerDeviceForRemoteMessages),
});

export const firebaseMessaging = nameFailures(openPushMessaging({ isLocal: envConfig.IS_LOCAL }));
