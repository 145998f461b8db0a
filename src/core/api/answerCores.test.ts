/*
 * Runs single endpoint calls through a real `ApiClient` whose adapter is a test server, and checks
 * what the caller gets to read. A row of the table holds the call, the body the server gives and
 * the body expected after the core of that call has filled in or dropped parts. The status is 200
 * throughout, so a failure here means that a core refused the body or shaped it differently.
 */
import { ApiClient } from './ApiClient';
import { createTestServer } from './testServer';

function createClient(body: object) {
  // The handler ignores the request, so a client made here gives the same body whatever path is
  // called.
  const { adapter } = createTestServer(() => ({ status: 200, data: body }));
  const client = new ApiClient({ adapter });
  client.setConfig({ headers: {} });
  client.setTokens('access');
  return client;
}

type Call = (client: ApiClient) => Promise<unknown>;
type Case = [what: string, call: Call, given: object, read: object];

const me: Call = ({ profile }) => profile.getProfileMe();
const mina = { id: 1, userId: 2, nickname: 'Mina' };
const withoutParts = { ...mina, images: [], property: {} };
/**
 * `user` and `verification` come from the core alone: the rows give a profile and nothing beside
 * it.
 */
const meRead = { profile: withoutParts, user: {}, verification: [] };
const tokens = { accessToken: 'a', refreshToken: 'r' };
const request = {
  phoneVerificationId: '',
  phoneVerificationCode: '',
  loginAccountIdentification: '',
};
const rating = { targetProfileId: 1, ratingType: 'up' } as const;

// Nulls go one by one: `{ job: null, mbti: 'enfp' }` reads as `{ mbti: 'enfp' }`. In a list, `{}`
// and `null` stay as they came while their neighbour is still completed.
test.each<Case>([
  ['an own profile', me, { data: { profile: mina } }, { data: meRead }],
  [
    'a profile that holds nulls',
    me,
    {
      data: { profile: { ...mina, images: null, property: { job: null, mbti: 'enfp' } } },
      meta: null,
    },
    { data: { ...meRead, profile: { ...withoutParts, property: { mbti: 'enfp' } } } },
  ],
  ['meta without its resource', me, { data: { profile: mina }, meta: {} }, { data: meRead }],
  [
    'a sign-in without a user id',
    ({ auth }) => auth.postSignIn(request),
    { data: { ...tokens, userState: 'active' } },
    { data: { ...tokens, userState: 'active' } },
  ],
  [
    'a sign-up with tokens alone',
    ({ auth }) => auth.postSignUp({ ...request, loginAccountType: 'phone_number' }),
    { data: tokens },
    { data: tokens },
  ],
  [
    'a rating that earned nothing',
    ({ relation }) => relation.postRating(rating),
    { data: {} },
    { data: { earnedPoints: [] } },
  ],
  [
    'a rating that says nothing',
    ({ relation }) => relation.postRating(rating),
    {},
    { data: { earnedPoints: [] } },
  ],
  [
    'people without photos, one of them odd',
    ({ relation }) => relation.getStationSendLike(),
    { data: [{ profile: mina }, {}, null] },
    { data: [{ profile: withoutParts }, {}, null] },
  ],
  [
    'a card without photos',
    ({ match }) => match.getMatchCards(),
    { data: { orderItem: [{ data: { profile: { profile: mina } } }] } },
    { data: { orderItem: [{ data: { profile: { profile: withoutParts } } }] } },
  ],
])('reads %s', async (_, call, given, read) => {
  // `toEqual` passes over keys that hold undefined, so a `meta` or `userId` that fell back to
  // undefined needs no mention in the expected body.
  expect(await call(createClient(given))).toEqual(read);
});
