import { openPushMessaging } from '@/platform/push-messaging';

import { FirebaseMessagingError, nameFailures } from './firebaseMessaging';

const failing = (change: Partial<ReturnType<typeof openPushMessaging>>) =>
  nameFailures({ ...openPushMessaging({ isLocal: false }), ...change });

const cause = new Error('no service');
const raise = () => {
  throw cause;
};

test('an answer that fails is named', async () => {
  const messaging = failing({ getToken: () => Promise.reject(cause) });
  await expect(messaging.getToken()).rejects.toEqual(new FirebaseMessagingError(cause));
  await expect(messaging.getToken()).rejects.toHaveProperty('cause', cause);
});

test('what fails at once is named, what fails later passes unchanged', async () => {
  expect(() => failing({ onMessage: raise }).onMessage(jest.fn())).toThrow(FirebaseMessagingError);
  expect(() => failing({ getInitialNotification: raise }).getInitialNotification()).toThrow(
    FirebaseMessagingError,
  );
  const late = failing({ getInitialNotification: () => Promise.reject(cause) });
  await expect(late.getInitialNotification()).rejects.toBe(cause);
});
