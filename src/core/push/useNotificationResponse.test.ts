import { act, renderHook } from '@testing-library/react-native';

import { userEvent } from '@/core/analytics';
import { systemNotifications } from '@/platform/notifications';
import type { NotificationTap } from '@/platform/notifications/types';

import { useNotificationResponse } from './useNotificationResponse';

jest.mock('@/platform/notifications', () => ({
  systemNotifications: { onTap: jest.fn(), takeLastTap: jest.fn() },
}));

const notifications = jest.mocked(systemNotifications);
const openLink = jest.fn();
const log = jest.spyOn(userEvent, 'log').mockImplementation();

let count = 0;
const tapOf = (tap: Partial<NotificationTap>): NotificationTap => ({
  identifier: String(count++),
  data: {},
  ...tap,
});

/** The same tap, as the one that opened the app and through the listener. */
async function deliver(tap: NotificationTap) {
  jest.clearAllMocks();
  notifications.takeLastTap.mockResolvedValue(tap);
  notifications.onTap.mockReturnValue(() => undefined);
  renderHook(() => useNotificationResponse({ enabled: true, openLink }));
  await act(async () => notifications.onTap.mock.calls[0]?.[0](tap));
}

test.each<[string, Partial<NotificationTap>, string]>([
  ['shown by the app', { data: { type: 'like', action: 'mirvo://main' } }, 'mirvo://main'],
  [
    'shown by the system',
    { trigger: { type: 'push', payload: { type: 'like', ab_uri: 'mirvo://main' } } },
    'mirvo://main',
  ],
  [
    'with a link in its display',
    {
      trigger: {
        type: 'push',
        payload: { type: 'like', ab_uri: 'mirvo://main', display: '{"action":"mirvo://store"}' },
      },
    },
    'mirvo://store',
  ],
])('a notification %s opens its screen once', async (_, tap, link) => {
  await deliver(tapOf(tap));
  expect(openLink.mock.calls).toEqual([[link]]);
  expect(log.mock.calls).toEqual([['click_notification', { notification_name: 'like' }]]);
});

test('a notification without a link does nothing', async () => {
  await deliver(tapOf({ data: { type: 'like' } }));
  expect(openLink).not.toHaveBeenCalled();
  expect(log).not.toHaveBeenCalled();
});

test('the tap that opened the app waits until screens can be opened', async () => {
  jest.clearAllMocks();
  notifications.takeLastTap.mockResolvedValue(tapOf({ data: { action: 'mirvo://store' } }));
  const { rerender } = renderHook(useNotificationResponse, {
    initialProps: { enabled: false, openLink },
  });
  await act(async () => undefined);
  expect(openLink).not.toHaveBeenCalled();
  await act(async () => rerender({ enabled: true, openLink }));
  expect(openLink.mock.calls).toEqual([['mirvo://store']]);
});
