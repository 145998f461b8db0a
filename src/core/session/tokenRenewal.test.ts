import { userEvent } from '@/core/analytics';
import { ApiClient } from '@/core/api';
import { createTestServer, refuse } from '@/core/api/testServer';
import { getStoredString, setStoredString, storeKey } from '@/core/storage';

import { createSessionStore } from './sessionStore';
import { startTokenRenewal } from './tokenRenewal';

jest.mock('@/platform/secure-store');

type Tokens = {
  accessToken: string;
  refreshToken: string;
  userState: 'active';
  isStored?: boolean;
};

const tokens = (n: number): Tokens => ({
  accessToken: `access${n}`,
  refreshToken: `refresh${n}`,
  userState: 'active',
});

const later = <Value>(ms: number, value: Value) =>
  new Promise<Value>((resolve) => setTimeout(() => resolve(value), ms));

/** A server that accepts the newest access token alone; the n-th renewal takes 100 ms. */
function start(requestTokens?: (refreshToken: string) => Promise<Tokens>) {
  let accepted = 1;
  const server = createTestServer(({ headers }) =>
    headers.get('Authorization') === `bearer access${accepted}`
      ? { status: 200, data: { data: 'done' } }
      : refuse(401, 'access_token_expired_error'),
  );
  const client = new ApiClient({ adapter: server.adapter });
  client.setConfig({ baseUrl: 'https://kr.test', headers: {} });
  const session = createSessionStore();
  session.store(tokens(1));

  const onRefused = jest.fn();
  const request = jest.fn(requestTokens ?? (() => later(100, tokens(accepted))));
  const stop = startTokenRenewal({ client, session, requestTokens: request, onRefused });
  return {
    ...{ client, session, request, onRefused, stop, calls: server.calls },
    expire: () => (accepted += 1),
    call: () =>
      client.get<{ data: string }>('/api/mirvo/x').then(
        ({ data }) => data,
        (error: Error) => error.name,
      ),
  };
}

/** Asks a server that answers the token call so. */
async function requestFrom(answer: Parameters<typeof createTestServer>[0]): Promise<Tokens> {
  const client = new ApiClient({ adapter: createTestServer(answer).adapter });
  client.setConfig({ headers: {} });
  const { data } = await client.auth.postToken({ refreshToken: 'refresh1' });
  return data as Tokens;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(userEvent, 'log').mockImplementation();
});

afterEach(() => jest.useRealTimers());

const run = (ms: number) => jest.advanceTimersByTimeAsync(ms);

test('ten calls that meet an expired token lead to one renewal and are each sent again once', async () => {
  const { call, calls, client, expire, request, session } = start();
  expire();
  const answers = Array.from({ length: 10 }, (_, index) => later(index * 10, 0).then(call));
  await run(1000);
  expect(await Promise.all(answers)).toEqual(Array(10).fill('done'));
  expect(request.mock.calls).toEqual([['refresh1']]);
  expect(calls).toHaveLength(20);
  expect(session.get()).toMatchObject({ ...tokens(2), state: 'idle' });
  expect(client.state).toBe('idle');
});

test.each([0, 50, 499, 500])(
  'a renewal that begins %p ms after another is not cut short',
  async (pause) => {
    const { call, client, expire, request } = start();
    for (const round of [1, 2, 3]) {
      expire();
      const answer = call();
      await run(100);
      await expect(answer).resolves.toBe('done');
      expect(request).toHaveBeenCalledTimes(round);
      await run(pause);
    }
    await run(1000);
    expect(client.state).toBe('idle');
    expect(client.retryRequestQueue).toHaveLength(0);
  },
);

test('a refused renewal lets the waiting calls fail and tells so once', async () => {
  const { call, client, expire, onRefused, request } = start(() =>
    requestFrom(() => refuse(401, 'refresh_token_reuse_error')),
  );
  expire();
  const answers = [call(), call()];
  await run(0);
  expect(await Promise.all(answers)).toEqual(['AxiosError', 'AxiosError']);
  // Before the sign-out that follows is through.
  const late = call();
  await run(0);
  expect(await late).toBe('AxiosError');
  expect(request).toHaveBeenCalledTimes(1);
  expect(onRefused).toHaveBeenCalledTimes(1);
  expect(client.state).toBe('idle');
});

test.each([
  ['no network', () => undefined],
  ['a broken server', () => refuse(503, 'internal_server_error')],
  ['maintenance', () => refuse(400, 'maintenance')],
  ['too many calls', () => refuse(400, 'too_many_request_attempt_error')],
  ['half an answer', () => ({ status: 200, data: { data: { accessToken: 'access2' } } })],
  ['the page of a hotel', () => ({ status: 403, data: '<html>' })],
])('%s: the waiting call fails, the next one renews', async (_, answer) => {
  const request = jest.fn(() => requestFrom(answer));
  const { call, expire, onRefused, session } = start(request);
  expire();
  const first = call();
  await run(0);
  expect(await first).toBe('AxiosError');
  expect(session.get().refreshToken).toBe('refresh1');

  request.mockImplementation(async () => tokens(2));
  const second = call();
  await run(0);
  expect(await second).toBe('done');
  expect(onRefused).not.toHaveBeenCalled();
});

test('without a refresh token the waiting call fails and nobody is told to sign in', async () => {
  const { call, client, expire, onRefused, request, session } = start();
  session.store({ refreshToken: '' });
  expire();
  const answer = call();
  await run(0);
  expect(await answer).toBe('AxiosError');
  expect(request).not.toHaveBeenCalled();
  expect(onRefused).not.toHaveBeenCalled();
  expect(client.state).toBe('idle');
});

test('tokens that another window has stored are not written over its next ones', async () => {
  const { call, expire, session } = start(async () => ({ ...tokens(2), isStored: true }));
  await setStoredString(storeKey.refreshToken, 'refresh3');
  expire();
  const answer = call();
  await run(0);
  expect(await answer).toBe('done');
  expect(session.get().refreshToken).toBe('refresh2');
  expect(await getStoredString(storeKey.refreshToken)).toBe('refresh3');
});

test('a web page can ask for a renewal', async () => {
  const { client, expire, session } = start();
  expire();
  session.changeState('refreshing');
  expect(client.state).toBe('refreshing');
  await run(100);
  expect(client).toMatchObject({ state: 'idle', accessToken: 'access2' });
});

test('an answer that comes after sign-out brings nobody back', async () => {
  const { call, client, expire, onRefused, session } = start();
  expire();
  const answer = call();
  await run(50);
  session.blank();
  await run(50);
  expect(await answer).toBe('AxiosError');
  expect(session.get()).toMatchObject({ accessToken: '', refreshToken: '', state: 'idle' });
  expect(client.accessToken).toBe('');
  expect(onRefused).not.toHaveBeenCalled();
});

test('tokens handed over during a renewal win over its refusal', async () => {
  const { call, expire, onRefused, session } = start(async () => {
    await later(100, 0);
    return requestFrom(() => refuse(401, 'refresh_token_reuse_error'));
  });
  expire();
  const answer = call();
  await run(50);
  session.store(tokens(2));
  await run(50);
  expect(await answer).toBe('done');
  expect(onRefused).not.toHaveBeenCalled();
});

test('a call that was parked before anybody listened is not forgotten', async () => {
  const parts = start();
  parts.stop();
  parts.expire();
  const answer = parts.call();
  await run(50);
  startTokenRenewal({ ...parts, requestTokens: parts.request });
  await run(100);
  expect(await answer).toBe('done');
});

test('a driver that starts during a renewal joins it', async () => {
  const first = start();
  first.expire();
  const answer = first.call();
  await run(50);
  first.stop();
  startTokenRenewal({ ...first, requestTokens: first.request });
  await run(50);
  expect(await answer).toBe('done');
  expect(first.request).toHaveBeenCalledTimes(1);
});
