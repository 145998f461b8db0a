/*
 * Runs `ApiClient` against a test server plugged in as the axios adapter, so the interceptors, the
 * parking of expired calls and the reading of answers all take part. `createClient` gives each
 * test its own client, already configured and holding the token 'old', and `calls` keeps what
 * reached the adapter. Tests about renewal play the part of whoever renews: they let the calls
 * fail, set a new token and then flush. Session events end in a mocked `userEvent.log`, where some
 * tests look them up.
 */
import axios from 'axios';

import { userEvent } from '@/core/analytics';

import { ApiClient } from './ApiClient';
import { repeatable } from './lostAnswer';
import { createTestServer, refuse } from './testServer';

const expired = refuse(401, 'token_expired_error');
const path = '/api/mirvo/match/v1/rating';

type Server = Parameters<typeof createTestServer>[0];

/**
 * Both headers and a token must be set before a call to `path`: `getHeaders` throws without
 * headers, and without a token the call is refused locally.
 */
function createClient(answer: Server = () => ({ status: 200 })) {
  const server = createTestServer(answer);
  const client = new ApiClient({ adapter: server.adapter });
  client.setConfig({ baseUrl: 'https://kr.test/', headers: { 'device-identification': 'd1' } });
  client.setTokens('old');
  return { client, calls: server.calls };
}

const authorizations = (calls: ReturnType<typeof createClient>['calls']) =>
  calls.map(({ headers }) => headers.get('Authorization'));

/** Lets the calls reach the server and fail. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

// `logSessionEvent` looks `log` up on `userEvent` at each call, so this spy catches the client's
// session events and sends none on.
beforeEach(() => jest.spyOn(userEvent, 'log').mockImplementation());

test('sends the token and the default headers, except where people have no token yet', async () => {
  const { client, calls } = createClient();
  await client.get(path);
  await client.post('/api/mirvo/auth/v1/sign-in', {}, repeatable);
  expect(authorizations(calls)).toEqual(['bearer old', undefined]);
  expect(calls[0]?.headers.get('device-identification')).toBe('d1');
  expect(calls[0]?.headers.get('Cache-Control')).toBe('no-cache');

  // Header names match whatever their case, and the client's defaults are set without overwriting,
  // so the values of the call itself win.
  await client.get(path, { headers: { 'cache-control': 'max-age=5', authorization: 'own' } });
  expect(calls[2]?.headers.get('Cache-Control')).toBe('max-age=5');
  expect(calls[2]?.headers.get('Authorization')).toBe('own');
});

test('without a token a call fails before it is sent', async () => {
  const { client, calls } = createClient();
  const onEmpty = jest.fn();
  client.onAccessTokenEmpty(onEmpty);
  // Emptying a held token also counts as a sign-out, but the call below begins after it. It
  // therefore passes the check for the present user and fails for want of a token.
  client.setTokens('');
  await expect(client.get(path)).rejects.toMatchObject({
    name: 'ApiError',
    message: `Access Token is empty [${path}]`,
  });
  expect(onEmpty).toHaveBeenCalledTimes(1);
  expect(calls).toHaveLength(0);
});

test('parks expired calls and sends each again once, with the new token', async () => {
  const { client, calls } = createClient(({ headers }) =>
    headers.get('Authorization') === 'bearer new' ? { status: 200, data: { data: 1 } } : expired,
  );
  const onChangeState = jest.fn();
  client.addEventListener('onChangeState', onChangeState);

  const body = { level: 'up' };
  const answers = Promise.all([
    client.get(path),
    client.post(path, body, repeatable),
    client.get(path),
  ]);
  await settle();
  // Three calls were refused but only the first found the state 'idle'; the others joined the
  // queue without asking for another renewal.
  expect(onChangeState.mock.calls).toEqual([[{ state: 'refreshing' }]]);

  // The token comes first, because `flush` builds the new headers at once from the token held at
  // that moment.
  client.setTokens('new');
  client.setState('idle', () => client.flush('retry'));
  expect(await answers).toEqual([{ data: 1 }, { data: 1 }, { data: 1 }]);
  expect(authorizations(calls)).toEqual([
    ...['bearer old', 'bearer old', 'bearer old'],
    ...['bearer new', 'bearer new', 'bearer new'],
  ]);
  // Indexes 0 to 2 are the first round and 3 to 5 the second, so 4 is the repeated POST. Its body
  // is already JSON text by then and must not be encoded twice.
  expect(calls[4]?.data).toBe(JSON.stringify(body));
});

// With 'new2' accepted, the call goes out with 'old', 'new1' and 'new2', which makes 3. With none
// accepted, 'new3' follows as the fourth; by then the call has had three renewals, the limit, so
// its refusal is final.
test.each([
  ['whose renewed token has expired too waits once more', 'new2', 'fulfilled', 3],
  ['that no token helps fails in the end', 'none', 'rejected', 4],
])('a call %s', async (_, accepted, status, sent) => {
  const { client, calls } = createClient(({ headers }) =>
    headers.get('Authorization') === `bearer ${accepted}` ? { status: 200 } : expired,
  );
  let renewals = 0;
  const renew = () => {
    client.setTokens(`new${++renewals}`);
    client.setState('idle', () => client.flush('retry'));
  };
  client.addEventListener('onChangeState', ({ state }) => {
    // The event fires synchronously inside `setState`, so the renewal is put off to a later task
    // and each round passes through 'refreshing' and back to 'idle'.
    if (state === 'refreshing') void settle().then(renew);
  });
  const [outcome] = await Promise.allSettled([client.get(path)]);
  expect(outcome.status).toBe(status);
  expect(calls).toHaveLength(sent);
  expect(client.state).toBe('idle');
});

test('a refusal of the old token that comes after the renewal starts no second one', async () => {
  const { client, calls } = createClient(({ headers }) => {
    // The token changes while the call is on its way. Its refusal then carries 'bearer old'
    // against a held 'new', so the client resends at once without parking.
    client.setTokens('new');
    return headers.get('Authorization') === 'bearer new' ? { status: 200 } : expired;
  });
  const onChangeState = jest.fn();
  client.addEventListener('onChangeState', onChangeState);
  await client.get(path);
  expect(authorizations(calls)).toEqual(['bearer old', 'bearer new']);
  expect(onChangeState).not.toHaveBeenCalled();
});

test('a call of a user who has signed out is not sent again for the next one', async () => {
  const { client, calls } = createClient(() => {
    // This raises the sign-out count from 0 to 1 while the call still carries 0. As a
    // valid-looking token follows, only that count keeps the call from being repeated under the
    // next user.
    client.setTokens('');
    client.setTokens('of the next user');
    return expired;
  });
  await expect(client.post(path, undefined, repeatable)).rejects.toThrow();
  expect(authorizations(calls)).toEqual(['bearer old']);
});

test('a call that waits for new tokens is not sent once another user has signed in', async () => {
  const { client, calls } = createClient(() => expired);
  const outcome = client.get(path).catch(() => 'failed');
  await settle();
  client.setTokens('');
  client.setTokens('of the next user');
  // Here the call is already parked, so the check happens on resending: the request interceptor
  // sees the older sign-out count and throws before the adapter is reached.
  client.flush('retry');
  expect(await outcome).toBe('failed');
  expect(authorizations(calls)).toEqual(['bearer old']);
});

test('cancelled calls fail with the refusal that parked them', async () => {
  const { client } = createClient(() => expired);
  const outcome = Promise.allSettled([client.get(path), client.get(path)]);
  await settle();
  client.flush('cancel');
  for (const result of await outcome) {
    // A cancelled call rejects with the stored axios failure itself, which is why the response
    // status can be read directly.
    expect(result).toMatchObject({ status: 'rejected', reason: { response: { status: 401 } } });
  }
  expect(client.retryRequestQueue).toEqual([]);
  expect(userEvent.log).toHaveBeenLastCalledWith(
    'debug_session_refresh_token_flush',
    { command: 'cancel', retryRequestQueueLength: 2 },
    ['amplitude'],
  );
});

// The first two are kept out by their path, though the refusal is one that would otherwise park
// them. A token call that waited for new tokens would wait for itself.
test.each([
  ['the token call', '/api/mirvo/auth/v1/token', expired],
  ['sign-out', '/api/mirvo/auth/v1/sign-out', expired],
  ['another refusal', path, refuse(401, 'not_authorized_error')],
])('%s is never parked', async (_, url, answer) => {
  const { client } = createClient(() => answer);
  await expect(client.post(url, undefined, repeatable)).rejects.toMatchObject({
    name: 'ApiUnauthorizedError',
  });
  expect(client.state).toBe('idle');
});

test('tells of maintenance and of a suspended feature', async () => {
  const info = { feature: 'community', bannedUntil: 'u', reasonType: 't', reason: 'r' };
  const { client } = createClient(({ url }) =>
    url === path
      ? refuse(400, 'maintenance', '02:00 ~ 04:00')
      : refuse(403, 'feature_suspended_error', JSON.stringify({ ...info, other: 1 })),
  );
  const onSystemError = jest.fn();
  const onSuspended = jest.fn();
  client.onSystemError(onSystemError);
  client.onFeatureSuspended(onSuspended);
  await expect(client.get(path)).rejects.toThrow('[400] maintenance');
  await expect(client.get('/api/mirvo/community/v1/user')).rejects.toThrow('[403]');
  expect(onSystemError).toHaveBeenCalledWith('02:00 ~ 04:00');
  // The comparison is exact, so the extra field `other` must have been dropped on the way to the
  // callback.
  expect(onSuspended).toHaveBeenCalledWith(info);
});

const page = '<!doctype html><title>Wi-Fi</title>';

// An empty answer fails only where something was asked for, whereas a page fails for a POST as
// well.
test.each([
  ['a page', 'get', page],
  ['half a text', 'get', '{"data":{"a":'],
  ['a list', 'get', []],
  ['nothing, though something was asked', 'get', ''],
  ['a page, though nothing is to tell', 'post', page],
] as const)('a call that is answered with %s has failed', async (_, method, data) => {
  const { client } = createClient(() => ({ status: 200, data }));
  const failure: unknown = await client
    .request({ method, url: path })
    .catch((error: unknown) => error);
  expect(failure).toMatchObject({ name: 'ApiError', message: `Unreadable answer [${path}]` });
  expect(failure).not.toHaveProperty('response.data');
});

test('who has nothing to tell may answer without a body', async () => {
  const { client } = createClient(() => ({ status: 204, data: '' }));
  expect(await client.delete(path, repeatable)).toEqual({ data: {} });
});

// The status is 200 in each case, so it is the incomplete content that makes the call fail.
test.each([
  ['tokens', (client: ApiClient) => client.auth.postToken({ refreshToken: 'r' })],
  ['the gateway', (client: ApiClient) => client.auth.postGateway()],
  ['the own profile', (client: ApiClient) => client.profile.getProfileMe()],
])('half an answer for %s is a failed call', async (_, call) => {
  const half = { accessToken: 'a', profile: { id: 1 } };
  const { client } = createClient(() => ({ status: 200, data: { data: half } }));
  await expect(call(client)).rejects.toThrow('Unreadable answer');
});

// Empty lists and undefined values leave no trace in the query. In the last case the space becomes
// a plus and the colon and comma stay, but the ampersand is escaped because it would start a new
// parameter.
test.each([
  [{ codes: ['A', 'B'], none: [], gone: undefined }, undefined, 'codes[]=A&codes[]=B'],
  [{ codes: ['A', 'B'] }, 'plain', 'codes=A&codes=B'],
  [
    { qa: { answer: 'yes' }, on: true, at: 'a b:1,2&3' },
    undefined,
    'qa[answer]=yes&on=true&at=a+b:1,2%263',
  ],
] as const)('writes the query %j', async (params, listNames, query) => {
  const { client, calls } = createClient();
  await client.get('api/mirvo/x', { params, listNames });
  expect(axios.getUri(calls[0])).toBe(`https://kr.test/api/mirvo/x?${query}`);
});

test('neither events nor a failure written out as JSON hold tokens or phone numbers', async () => {
  const { client } = createClient(() => expired);
  const failure: unknown = await client
    .post('/api/mirvo/auth/v1/token', { refreshToken: 'secret', phoneNumber: '+8210' }, repeatable)
    .catch((error: unknown) => error);
  const parked = client.put(path, { phoneNumber: '+8210' }, repeatable);
  // Handles the rejection in advance, since the cancel below makes this call fail and nobody else
  // awaits it.
  parked.catch(() => undefined);
  await settle();
  client.flush('cancel');
  const written = JSON.stringify([failure, jest.mocked(userEvent.log).mock.calls]);
  // Shows that the failure really was written out; otherwise the next check could pass on an
  // almost empty text.
  expect(written).toContain('token_expired_error');
  expect(written).not.toMatch(/secret|8210|bearer/);
});
