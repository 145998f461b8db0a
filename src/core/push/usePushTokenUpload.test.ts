import { act, renderHook } from '@testing-library/react-native';

import { useDataSource } from '@/core/api';
import { useSession } from '@/core/session';

import { firebaseMessaging } from './firebaseMessaging';
import { usePushTokenUpload } from './usePushTokenUpload';

jest.mock('@/core/api', () => ({ useDataSource: jest.fn() }));
jest.mock('@/core/session', () => ({ useSession: jest.fn() }));
jest.mock('./firebaseMessaging', () => ({
  firebaseMessaging: { getToken: jest.fn(), onTokenRefresh: jest.fn() },
}));

const putNotificationToken = jest.fn(async () => undefined);
const dataSource = { apiClient: { setting: { putNotificationToken } } };
const signIn = (userId?: number) =>
  jest
    .mocked(useSession)
    .mockReturnValue({ hasSigninUserSession: userId !== undefined, userId } as never);

let renew: (token: string) => void = () => undefined;

test('uploads the token once a session and at each renewal, and never for a guest', async () => {
  jest.mocked(useDataSource).mockReturnValue(dataSource as never);
  jest.mocked(firebaseMessaging.getToken).mockImplementation(async () => {
    renew('first');
    return 'first';
  });
  jest.mocked(firebaseMessaging.onTokenRefresh).mockImplementation((listener) => {
    renew = listener;
    return () => undefined;
  });

  signIn(undefined);
  const { rerender } = renderHook(usePushTokenUpload);
  await act(async () => undefined);
  expect(firebaseMessaging.getToken).not.toHaveBeenCalled();

  signIn(1);
  await act(async () => rerender({}));
  expect(putNotificationToken.mock.calls).toEqual([['first']]);

  renew('second');
  expect(putNotificationToken).toHaveBeenLastCalledWith('second');

  // A renewal that arrives after signing out belongs to nobody.
  signIn(undefined);
  await act(async () => rerender({}));
  renew('third');
  expect(putNotificationToken).toHaveBeenCalledTimes(2);
});
