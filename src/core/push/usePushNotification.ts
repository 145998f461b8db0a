import { usePathname } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

import { queryClient, QueryKey } from '@/core/api';
import { systemNotifications } from '@/platform/notifications';
import type { PushMessage } from '@/platform/push-messaging/types';

import { firebaseMessaging } from './firebaseMessaging';
import { logNotificationClick } from './logNotificationClick';
import { planForegroundPush } from './planForegroundPush';
import { usePushTokenUpload } from './usePushTokenUpload';

type InAppBanner = {
  action: string | undefined;
  body: string;
  iconPath: string;
  onPress: () => void;
};

type PushOptions = {
  putNotification: (banner: InAppBanner) => void;
  openLink: (link: string, arrivedOn: string) => void;
};

systemNotifications.hideWhileInUse();

/** Acts on push messages while the app is in use, and keeps the server's push token current. */
export function usePushNotification({ putNotification, openLink }: PushOptions): void {
  const pathname = usePathname();

  // A banner outlasts the screen and the user's state that it came to.
  const openBannerLink = useEffectEvent(openLink);

  const handleMessage = useEffectEvent(({ data = {} }: PushMessage) => {
    const { invalidate, refetch, banner } = planForegroundPush(data, pathname);
    // The cache never fails these: a screen that shows the data tells of its failure.
    for (const name of refetch) void queryClient.refetchQueries({ queryKey: QueryKey[name] });
    if (banner) {
      const { type, text, link, iconPath } = banner;
      putNotification({
        action: link || undefined,
        body: text,
        iconPath,
        onPress: () => {
          logNotificationClick(type);
          if (link) openBannerLink(link, pathname);
        },
      });
    }
    for (const name of invalidate) void queryClient.invalidateQueries({ queryKey: QueryKey[name] });
  });

  useEffect(() => firebaseMessaging.onMessage((message) => handleMessage(message)), []);

  usePushTokenUpload();
}
