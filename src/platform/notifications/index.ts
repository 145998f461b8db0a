import {
  addNotificationResponseReceivedListener,
  clearLastNotificationResponseAsync,
  getLastNotificationResponseAsync,
  scheduleNotificationAsync,
  setBadgeCountAsync,
  setNotificationHandler,
} from 'expo-notifications';
import type { NotificationResponse } from 'expo-notifications';
import { Platform } from 'react-native';

import type { NotificationTap, SystemNotifications } from './types';

function toTap({ notification: { request } }: NotificationResponse): NotificationTap {
  const { identifier, content, trigger } = request;
  const isPush = trigger !== null && 'type' in trigger && trigger.type === 'push';
  return {
    identifier,
    // iOS keeps the message here; Android there, or in the content when its system showed the message.
    trigger: isPush
      ? { type: 'push', payload: trigger.payload ?? trigger.remoteMessage?.data ?? content.data }
      : undefined,
    data: content.data ?? {},
  };
}

export const systemNotifications: SystemNotifications = {
  hideWhileInUse: () =>
    setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: false,
        shouldShowList: false,
        shouldPlaySound: false,
        shouldSetBadge: false,
      }),
    }),
  present: async (content) => void (await scheduleNotificationAsync({ content, trigger: null })),
  onTap: (listener) => {
    const subscription = addNotificationResponseReceivedListener((response) =>
      listener(toTap(response)),
    );
    return () => subscription.remove();
  },
  takeLastTap: async () => {
    const response = await getLastNotificationResponseAsync();
    if (response) await clearLastNotificationResponseAsync();
    return response ? toTap(response) : undefined;
  },
  clearBadge: async () => {
    // On Android this would also take away the notifications that nobody has read yet.
    if (Platform.OS === 'ios') await setBadgeCountAsync(0);
  },
};
