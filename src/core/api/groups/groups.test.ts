/*
 * Checks what the endpoint groups put on the wire. A real `ApiClient` runs with a mocked axios
 * adapter, so paths, queries and bodies pass through the client's own handling before `sent` reads
 * them back from the first recorded request. The table covers one request a row; two tests after
 * it cover the limits in local builds and the error that a refusal turns into. The client is
 * shared by the tests, while the adapter starts afresh for each.
 */
import { AxiosError } from 'axios';
import type { AxiosAdapter, InternalAxiosRequestConfig } from 'axios';

import { envConfig } from '@/core/config/envConfig';

import { ApiClient } from '../ApiClient';
import { ApiError } from '../ApiError';
import { getCommunityData } from './community';
import { getConnectionData } from './connection';
import { getMatchData } from './match';
import { getNotificationData } from './notification';
import { getProfileData } from './profile';
import { getRelationData } from './relation';
import { getResourceData } from './resource';

// Jest lifts this above the imports, so the groups see the mock. It is a plain object on purpose:
// a test can replace `IS_LOCAL` on it, and false gives the limit of 3600 seconds found in
// `limits`.
jest.mock('@/core/config/envConfig', () => ({ envConfig: { IS_LOCAL: false } }));

/**
 * Stands where axios would touch the network; typed with the adapter's parameters so that `sent`
 * can read the config of a call.
 */
const adapter = jest.fn<ReturnType<AxiosAdapter>, Parameters<AxiosAdapter>>();
const client = new ApiClient({ adapter, baseURL: 'https://server' });
client.setConfig({ headers: {} });
client.setTokens('access');

/**
 * The least that axios takes for a response. It carries the config of the request it answers, and
 * without further arguments it is a success with an empty record.
 */
const answer = (config: InternalAxiosRequestConfig, status = 200, data: unknown = {}) => ({
  data,
  status,
  statusText: '',
  headers: {},
  config,
});

beforeEach(() => {
  // Clears the recorded calls, as `sent` looks at the first one, and removes the implementation as
  // well, so the plain success has to be set again right after.
  adapter.mockReset();
  adapter.mockImplementation(async (config) => answer(config));
});
// Puts `IS_LOCAL` back to false after the test that replaces it; otherwise later tests would run
// with the limits of a local build.
afterEach(() => jest.restoreAllMocks());

/** Method, address behind the server's, and body, as they leave the app. */
function sent() {
  // Only the first request counts. A call that sends a second one would pass unnoticed here.
  const config = adapter.mock.calls[0]?.[0];
  if (!config) throw new Error('Nothing was sent');
  // `getUri` joins base, path and query with the client's own serializer. It also puts the slash
  // between base and path, which is why the connection group, whose path starts without one, is
  // still expected at `/api/`.
  const address = client.instance.getUri(config).replace('https://server', '');
  // By the time the adapter runs, axios has turned the body into JSON text. The rows therefore
  // compare strings, and the order of the keys matters; a request without a body gives undefined.
  return [config.method, address, config.data as unknown] as const;
}

const community = getCommunityData(client);
const match = getMatchData(client);
const relation = getRelationData(client);
const profile = getProfileData(client);

/**
 * Kept as text because it is used both ways: escaped in the query of a GET, and pasted unescaped
 * into the JSON body of a POST.
 */
const limits = '{"M":{"limitSecond":3600,"maxCardCount":10,"topCardCount":3}}';
/**
 * Lacks the country, which each test adds. `as const` keeps 'up' a literal, as the type of the
 * request wants.
 */
const rating = { targetProfileId: 5, ratingType: 'up', path: 'deck', isQaCard: false } as const;

/**
 * `body` is left out for requests that carry none.
 */
type Case = [
  name: string,
  call: () => Promise<unknown>,
  method: string,
  address: string,
  body?: string,
];

// Axios leaves ":" and "," readable in a query where `encodeURIComponent` escapes them, so the row
// with card limits turns those two back: the text begins `%7B%22M%22:%7B`.
test.each<Case>([
  [
    'repeats the plain name for each region and pages by 20',
    () => community.getPostList({ type: 'best', regionCodes: ['A', 'B'] }),
    'get',
    '/api/mirvo/community/v1/post?type=best&regionCodes=A&regionCodes=B&limit=20',
  ],
  [
    'leaves out a filter without a value',
    () => community.getPostList({ type: 'best', regionCodes: undefined, limit: 5 }),
    'get',
    '/api/mirvo/community/v1/post?type=best&limit=5',
  ],
  [
    'keeps the post id out of the comment',
    () => community.createComment({ postId: 7, content: 'hi' }, async () => undefined),
    'post',
    '/api/mirvo/community/v1/post/7/comment',
    '{"content":"hi"}',
  ],
  [
    'sends an answered prompt as a nested record',
    () => match.getRatingFemale({ qa: { questionId: 3, answer: 'yes', limit: 3 } }),
    'get',
    '/api/mirvo/match/v1/card/rating?qa[questionId]=3&qa[answer]=yes&qa[limit]=3',
  ],
  [
    'sends no prompt that was left unanswered',
    () => match.getRatingFemale({ qa: { questionId: 3, answer: '', limit: 3 } }),
    'get',
    '/api/mirvo/match/v1/card/rating',
  ],
  [
    'tells the card limits of men as text in a query',
    () => match.getRatingMan({ country: 'KR' }),
    'get',
    `/api/mirvo/match/v1/card/rating?cardLimits=${encodeURIComponent(limits).replace(/%3A/g, ':').replace(/%2C/g, ',')}`,
  ],
  [
    'tells the card limits of men as a record in a body',
    () => relation.postRatingMan({ ...rating, country: 'KR' }),
    'post',
    '/api/mirvo/relation/v1/rating/5/up',
    `{"path":"deck","isQaCard":false,"cardLimits":${limits}}`,
  ],
  [
    'passes a card as this service unless told otherwise',
    () => match.postMatchCardPass({ cardIndex: 1, deckId: 2, targetUserId: 3, targetProfileId: 4 }),
    'post',
    '/api/mirvo/match/v1/card/pass',
    '{"cardIndex":1,"deckId":2,"targetUserId":3,"targetProfileId":4,"targetServiceName":"mirvo"}',
  ],
  [
    'names the source of a profile view',
    () => relation.putProfileView({ targetProfileId: 5, path: 'nearby' }),
    'put',
    '/api/mirvo/relation/v1/profile-view/5?path=nearby',
  ],
  [
    'sends a profile view without a source',
    () => relation.putProfileView({ targetProfileId: 5, path: '' }),
    'put',
    '/api/mirvo/relation/v1/profile-view/5',
  ],
  [
    'unlocks a profile with the body of a DELETE',
    () =>
      relation.deleteProfileLock(
        { profileId: 5, feature: 'rating', featureId: 9 },
        async () => true,
      ),
    'delete',
    '/api/mirvo/relation/v1/profile-lock/5',
    '{"feature":"rating","featureId":9}',
  ],
  [
    'keeps a channel address in one segment',
    () => getConnectionData(client).getChatStatus('group:a/b'),
    'get',
    '/api/mirvo/relation/v1/connection/group%3Aa%2Fb/chat-status',
  ],
  [
    'consumes a notice without a body',
    () => getNotificationData(client).putMessage(4),
    'put',
    '/api/mirvo/notification/v1/message/4',
  ],
  [
    'asks for a resource without a language',
    () => getResourceData(client).getResource('job'),
    'get',
    '/api/mirvo/user/v1/resource/job',
  ],
  [
    'numbers the photos for the review',
    () => profile.postReviewImage('image', [{ order: 0, path: 'p' }]),
    'post',
    '/api/mirvo/user/v1/review/image',
    '{"data":{"images":[{"type":"default","order":0,"path":"p"}]}}',
  ],
])('%s', async (_, call, ...request) => {
  await call();
  // The three parts are picked by index so that a row without a body compares undefined with
  // undefined. Passing `request` itself would give an array of two against one of three, which
  // `toEqual` rejects.
  expect(sent()).toEqual([request[0], request[1], request[2]]);
});

test('rating rounds last a minute in local builds', async () => {
  // Replaced long after the groups were built, so this passes only while the limits are worked out
  // at the time of the call.
  jest.replaceProperty(envConfig, 'IS_LOCAL', true);
  await relation.postRatingMan({ ...rating, country: 'JP' });
  expect(sent()[2]).toContain('"limitSecond":60');
});

test('a refusal reaches the caller as the error of the client', async () => {
  const body = { status_code: 404, content: { type: 'not_found_error' } };
  adapter.mockImplementation(async (config) => {
    // Rejects as the adapters of axios do on a refused status, with the response attached.
    // `ApiError` finds the body there and makes the message from it, in place of the empty one
    // given here.
    throw new AxiosError('', '404', config, undefined, answer(config, 404, body));
  });
  // Turns the rejection into a value. Should the call succeed, its answer lands here instead and
  // the next line fails.
  const failure: unknown = await community.getBadge().catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(ApiError);
  expect(failure).toHaveProperty('message', '[404] not_found_error');
});
