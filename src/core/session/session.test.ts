import { AxiosError } from 'axios';

import { userEvent } from '@/core/analytics';
import { ApiClient, ApiError, queryClient, repeatable } from '@/core/api';
import { createTestServer, refuse } from '@/core/api/testServer';
import { reportBugsnag } from '@/core/crash';
import { getStoredString, removeAllStored, setStoredString, storeKey } from '@/core/storage';
import { secureStore } from '@/platform/secure-store';

import { restoreSession } from './restoreSession';
import { hasSigninUserSession } from './session';
import { createSessionStore } from './sessionStore';
import { signOut } from './signOut';
import { shouldRetryTokenCall } from './tokenCall';

jest.mock('@/platform/secure-store');
jest.mock('@/core/crash', () => ({ reportBugsnag: jest.fn() }));

const client = (answer: Parameters<typeof createTestServer>[0]) => {
  const { adapter } = createTestServer(answer);
  const apiClient = new ApiClient({ adapter });
  apiClient.setConfig({ headers: {} });
  return apiClient;
};

const failureOf = (status: number, type: string) =>
  client(() => refuse(status, type))
    .post('/api/mirvo/auth/v1/token', undefined, repeatable)
    .catch((error: unknown) => error);

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(userEvent, 'log').mockImplementation();
  jest.spyOn(userEvent, 'updateUserProperties').mockImplementation();
  await removeAllStored();
});

describe('restoring', () => {
  const tokens = { accessToken: 'a2', refreshToken: 'r2', userState: 'active' } as const;

  async function restore(stored: Record<string, string>, answer: () => Promise<typeof tokens>) {
    for (const [key, value] of Object.entries(stored)) await setStoredString(key, value);
    const session = createSessionStore();
    const parts = {
      client: { setTokens: jest.fn() },
      session,
      requestTokens: jest.fn(answer),
      revokeSession: jest.fn(async () => undefined),
      onExpired: jest.fn(),
    };
    const outcome = await restoreSession(parts);
    return { ...parts, outcome };
  }

  const signedIn = { userState: 'active', refreshToken: 'r1', userId: '7' };

  test('a stored session comes back with new tokens', async () => {
    const { outcome, client, session, requestTokens } = await restore(signedIn, async () => tokens);
    expect(outcome).toBe('ready');
    expect(requestTokens).toHaveBeenCalledWith('r1');
    expect(client.setTokens).toHaveBeenCalledWith('a2');
    expect(session.get()).toMatchObject({ ...tokens, userId: 7 });
    expect(await getStoredString(storeKey.refreshToken)).toBe('r2');
    expect(JSON.stringify(jest.mocked(userEvent.log).mock.calls)).not.toMatch(/[ar][12]"/);
  });

  const noNetwork = async () => new ApiError(new AxiosError('', AxiosError.ERR_NETWORK));
  const timeOut = async () => new ApiError(new AxiosError('', AxiosError.ECONNABORTED));

  test.each([
    ['no network', noNetwork, 'unreachable', 0],
    ['maintenance', () => failureOf(400, 'maintenance'), 'unreachable', 0],
    ['a time-out', timeOut, 'unreachable', 0],
    ['a broken server', () => failureOf(502, 'bad_gateway'), 'unreachable', 0],
    ['a refusal', () => failureOf(401, 'refresh_token_expired_error'), 'ready', 1],
    ['one of another status', () => failureOf(400, 'refresh_token_reuse_error'), 'ready', 1],
  ])('%s: %#', async (_, makeFailure, outcome, signOuts) => {
    const failure = await makeFailure();
    const result = await restore(signedIn, () => Promise.reject(failure));
    expect(result.outcome).toBe(outcome);
    expect(result.revokeSession).toHaveBeenCalledTimes(signOuts);
    expect(result.onExpired).toHaveBeenCalledTimes(signOuts);
    expect(await getStoredString(storeKey.refreshToken)).toBe('r1');
  });

  test.each([
    ['a guest', {}, 0],
    ['a deletion that is pending', { ...signedIn, userState: 'delete_pending' }, 1],
    ['a user state without a token', { userState: 'active' }, 1],
  ])('%s makes no token call', async (_, stored, signOuts) => {
    const { outcome, requestTokens, revokeSession, onExpired } = await restore(
      stored,
      async () => tokens,
    );
    expect(outcome).toBe('ready');
    expect(requestTokens).not.toHaveBeenCalled();
    expect(revokeSession).toHaveBeenCalledTimes(signOuts);
    expect(onExpired).not.toHaveBeenCalled();
  });
});

test.each([
  ['refresh_token_expired_error', 401, [false, false, false]],
  ['refresh_token_reuse_error', 401, [false, false, false]],
  ['refresh_token_expired_error', 400, [false, false, false]],
  ['refresh_token_reuse_error', 500, [false, false, false]],
  ['maintenance', 400, [false, false, false]],
  ['other', 500, [true, true, false]],
])('the token call is repeated after %p: %p', async (type, status, expected) => {
  const failure = await failureOf(status, type);
  expect([0, 1, 2].map((count) => shouldRetryTokenCall(count, failure))).toEqual(expected);
});

describe('signing out', () => {
  const parts = () => ({
    activateGuestMode: jest.fn(),
    deletePushToken: jest.fn(() => Promise.reject(new Error('offline'))),
    disconnectChat: jest.fn(async () => undefined),
    shutdownSupport: jest.fn(() => {
      throw new Error('never booted');
    }),
  });

  test('leaves nothing of the user, whatever fails on the way', async () => {
    const session = createSessionStore();
    session.store({ accessToken: 'a', refreshToken: 'r', userState: 'active', userId: 7 });
    await session.setApprovalWait(true);
    queryClient.setQueryData(['MyProfile'], { data: 'mine' });

    const steps = parts();
    const apiClient = client(() => undefined);
    apiClient.setTokens('a');
    await signOut({ client: apiClient, session, ...steps });

    expect(session.get()).toEqual({
      accessToken: '',
      refreshToken: '',
      state: 'idle',
      isWaitingForApproval: false,
    });
    for (const key of ['accessToken', 'refreshToken', 'userId'] as const) {
      expect(await getStoredString(storeKey[key])).toBe('');
    }
    expect(queryClient.getQueryCache().getAll()).toEqual([]);
    for (const step of Object.values(steps)) expect(step).toHaveBeenCalledTimes(1);
    expect(userEvent.updateUserProperties).toHaveBeenCalledWith(undefined, {});
    // The sign-out call and the messenger.
    expect(reportBugsnag).toHaveBeenCalledTimes(2);
  });

  test.each([{ isDeleteAccount: true }, { isRefused: true }])(
    'a session that is over needs no call: %j',
    async (options) => {
      const answer = jest.fn();
      const apiClient = client(answer);
      apiClient.setTokens('a');
      await signOut({ client: apiClient, session: createSessionStore(), ...parts() }, options);
      expect(answer).not.toHaveBeenCalled();
    },
  );

  test('ends the session at the server also when the access token has expired', async () => {
    const authorizations: unknown[] = [];
    const apiClient = client(({ url, headers }) => {
      if (url?.endsWith('/token')) {
        return {
          status: 200,
          data: { data: { accessToken: 'a2', refreshToken: 'r2', userState: 'active' } },
        };
      }
      authorizations.push(headers.get('Authorization'));
      return authorizations.length === 1 ? refuse(401, 'token_expired_error') : { status: 200 };
    });
    apiClient.setTokens('a1');
    const session = createSessionStore();
    session.store({ accessToken: 'a1', refreshToken: 'r1' });
    await signOut({ client: apiClient, session, ...parts() });
    expect(authorizations).toEqual(['bearer a1', 'bearer a2']);
  });

  test('takes less than three seconds, whatever hangs', async () => {
    jest.useFakeTimers();
    const never = () => new Promise<never>(() => undefined);
    const apiClient = new ApiClient({ adapter: never });
    apiClient.setConfig({ headers: {} });
    apiClient.setTokens('a');
    const session = createSessionStore();
    session.store({ accessToken: 'a' });
    const onEnd = jest.fn();
    void signOut({ client: apiClient, session, ...parts(), disconnectChat: never }).then(onEnd);
    await jest.advanceTimersByTimeAsync(2900);
    jest.useRealTimers();
    expect(onEnd).toHaveBeenCalled();
    expect(session.get().accessToken).toBe('');
  });

  test('no screen finds the session gone while cached data of the user is left', async () => {
    const session = createSessionStore();
    queryClient.setQueryData(['MyProfile'], { data: 'mine' });
    const seen = new Promise((resolve) => {
      session.subscribe(() =>
        queueMicrotask(() => resolve(queryClient.getQueryData(['MyProfile']))),
      );
    });
    const disconnectChat = () => new Promise<void>((resolve) => setTimeout(resolve, 20));
    await signOut({ client: client(() => ({ status: 200 })), session, ...parts(), disconnectChat });
    expect(await seen).toBeUndefined();
  });
});

test.each([
  ['', { userId: 7 }],
  [', also while nobody has told who either is', {}],
])('a window whose user has been replaced in another one stores nothing%s', async (_, user) => {
  secureStore.isShared = true;
  const session = createSessionStore();
  session.store({ refreshToken: 'r1', ...user });
  await setStoredString(storeKey.refreshToken, 'r5');
  await setStoredString(storeKey.userId, '8');
  await setStoredString(storeKey.signedInAt, '5');
  session.store({ refreshToken: 'r2', ...user, gender: 'M' });
  await session.setApprovalWait(true);
  secureStore.isShared = false;
  const stored = await Promise.all(
    (['refreshToken', 'userId', 'gender', 'signupWaitingForApproval'] as const).map((key) =>
      getStoredString(storeKey[key]),
    ),
  );
  expect(stored).toEqual(['r5', '8', '', '']);
});

test('two windows that sign in at once hold two sessions, also while nobody has told whose', async () => {
  const clock = jest.spyOn(Date, 'now');
  secureStore.isShared = true;
  const [first, second] = [createSessionStore(), createSessionStore()];
  clock.mockReturnValue(1);
  first.store({ refreshToken: 'r1' });
  clock.mockReturnValue(2);
  second.store({ refreshToken: 'r2' });
  clock.mockRestore();
  first.store({ refreshToken: 'r3' });
  secureStore.isShared = false;
  expect(await getStoredString(storeKey.refreshToken)).toBe('r2');
});

test('a session store writes only what says something', async () => {
  const session = createSessionStore();
  session.store({ hasCommunityProfile: true, age: 30 });
  session.store({ hasCommunityProfile: false, age: undefined });
  expect(session.get().hasCommunityProfile).toBe(false);
  expect(session.get().age).toBeUndefined();
  expect(await getStoredString(storeKey.hasCommunityProfile)).toBe('true');
  expect(await getStoredString(storeKey.age)).toBe('30');
});

test.each([
  ['active', 'a', true],
  ['review', 'a', true],
  ['active', '', false],
  ['sign_up_progressing', 'a', false],
  ['delete_pending', 'a', false],
  [undefined, 'a', false],
] as const)('state %p with the token %p counts as signed in: %p', (userState, accessToken, is) => {
  expect(hasSigninUserSession({ userState, accessToken, refreshToken: '' })).toBe(is);
});
