import { systemNotifications } from '@/platform/notifications';

import { quitOrBackgroundNotificationHandler } from './quitOrBackgroundNotificationHandler';

jest.mock('@/platform/notifications', () => ({ systemNotifications: { present: jest.fn() } }));

const data = { type: 'like', display: '{"internal_body":"반가워요","action":"mirvo://main"}' };

test.each([
  ['a message with a text', { data }, 1],
  ['one that the system has shown', { data, notification: { body: '반가워요' } }, 0],
  ['one without a text', { data: { type: 'like' } }, 0],
])('%s is shown %p times', async (_, message, times) => {
  const present = jest.mocked(systemNotifications.present).mockClear();
  await quitOrBackgroundNotificationHandler(message);
  expect(present.mock.calls).toEqual(
    Array(times).fill([{ body: '반가워요', data: { type: 'like', action: 'mirvo://main' } }]),
  );
});
