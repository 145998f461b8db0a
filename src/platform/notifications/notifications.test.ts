import { addNotificationResponseReceivedListener } from 'expo-notifications';
import type { NotificationResponse } from 'expo-notifications';

import { systemNotifications } from './index';

jest.mock('expo-notifications', () => ({ addNotificationResponseReceivedListener: jest.fn() }));

const message = { type: 'receive_like', ab_uri: 'mirvo://main/station' };

test.each([
  ['iOS', { type: 'push', payload: message }, {}],
  ['Android, shown by the app', { type: 'push', remoteMessage: { data: message } }, {}],
  ['Android, shown by the system', { type: 'push', channelId: null }, message],
])('a tapped push message is found on %s', (_, trigger, data) => {
  const onTap = jest.fn();
  systemNotifications.onTap(onTap);
  const [listener] = jest.mocked(addNotificationResponseReceivedListener).mock.lastCall ?? [];
  const request = { identifier: '1', content: { data }, trigger };
  listener?.({ notification: { request } } as unknown as NotificationResponse);
  expect(onTap).toHaveBeenCalledWith(
    expect.objectContaining({ trigger: { type: 'push', payload: message } }),
  );
});
