/*
 * Checks what the client does when a write's answer is lost: whether it sends again, looks up,
 * reports success or loads cached data anew. Most tests give a fake server a list of answers,
 * press one or more times and compare the outcomes and the number of calls. The order of the
 * answers matters, because each attempt takes the next one, including those that a write makes by
 * itself. The last test goes through the client's real groups and pins down which writes must be
 * looked up.
 */
import { ApiClient } from './ApiClient';
import { repeatable, repeating } from './lostAnswer';
import type { WriteOptions } from './HttpCalls';
import { queryClient } from './queryClient';
import { QueryKey } from './queryKey';
import { createTestServer, refuse } from './testServer';

// `postImage` converts its photo before it calls the client, so the walk through all operations
// needs a conversion that works without a real photo.
jest.mock('@/core/photo', () => ({ getPostableImage: async () => ({ uri: 'blob:photo' }) }));

type Answer = { data: string };

const done = { status: 200, data: { data: 'now' } };
const gateway = { status: 504 };
/**
 * The test server takes a missing answer as a broken connection, so a test that makes more calls
 * than it has answers gets "Network Error".
 */
const offline = undefined;

/** A client whose server gives these answers, one for each call. */
function createClient(...answers: ReturnType<Parameters<typeof createTestServer>[0]>[]) {
  const { adapter, calls } = createTestServer(() => answers.shift());
  const client = new ApiClient({ adapter });
  client.setConfig({ headers: {} });
  client.setTokens('token');
  return { client, calls };
}

/**
 * Turns success and failure alike into a string, so that one comparison covers both. The default
 * body makes repeated presses the same write; another body makes another write.
 */
const press = (client: ApiClient, options: WriteOptions<Answer>, body = 'text') =>
  client.post<Answer>('/write', { body }, options).then(
    ({ data }) => data,
    (error: unknown) => (error as Error).message,
  );

const again: WriteOptions<Answer> = { ...repeating, answerIfDone: { data: 'before' } };

test.each(['already_done_error', 'duplicate_error', 'not_found_error'])(
  'after a lost answer %s counts as done, otherwise it is a refusal',
  async (type) => {
    const refusal = refuse(400, type);
    // Press by press: the first takes one refusal, the second a broken line and a refusal, the
    // third a broken line and a gateway error. The fourth and the fifth take one refusal each.
    const { client } = createClient(refusal, offline, refusal, offline, gateway, refusal, refusal);
    expect(await press(client, again)).toBe(`[400] ${type}`);
    // It is asked for once more by itself, and then at the next press.
    expect(await press(client, again)).toBe('before');
    // A gateway's 504 isn't the server's own word, so the write stays unsettled and the next
    // refusal still counts as done.
    expect(await press(client, again)).toBe('Request failed');
    expect(await press(client, again)).toBe('before');
    // The press before has settled the matter, so the same refusal is a plain one again.
    expect(await press(client, again)).toBe(`[400] ${type}`);
  },
);

test('neither another write nor the next user inherits it', async () => {
  const refusal = refuse(400, 'duplicate_error');
  // The first press uses up both broken connections, its own attempt and the repeat, and leaves
  // the write unsettled.
  const { client } = createClient(offline, offline, refusal, refusal);
  await press(client, again);
  expect(await press(client, again, 'another text')).toBe('[400] duplicate_error');
  client.setTokens('');
  client.setTokens('of the next user');
  expect(await press(client, again)).toBe('[400] duplicate_error');
});

test('what a signed-out user has not heard is no matter of the next one', async () => {
  const answers = [offline, offline, refuse(400, 'duplicate_error')];
  // Signs the first user out while the request is under way, so that the broken line is noticed
  // when somebody else is signed in.
  const { adapter } = createTestServer(({ headers }) => {
    if (headers.get('Authorization') === 'bearer first') {
      client.setTokens('');
      client.setTokens('next');
    }
    return answers.shift();
  });
  const client = new ApiClient({ adapter });
  client.setConfig({ headers: {} });
  const lookUp = jest.fn(async () => ({ data: 'found' }));
  client.setTokens('first');
  expect(await press(client, { lostAnswer: 'paid', lookUp })).toBe('Network Error');
  expect(lookUp).not.toHaveBeenCalled();
  client.setTokens('first');
  // This press breaks off after one call. Had it repeated itself under the next user's token, it
  // would have used up the refusal meant for the press below.
  await press(client, again);
  expect(await press(client, again)).toBe('[400] duplicate_error');
});

test('of two values for the same thing the later one wins, though the first is sent again', async () => {
  // The first save breaks off and is repeated. If the second didn't wait for that, the repeat
  // could arrive last and put the old value back.
  const { client, calls } = createClient(offline, done, done);
  const set = (value: string) => client.put<Answer>('/setting', { value }, repeating);
  await Promise.all([set('first'), set('second')]);
  expect(calls.map(({ data }) => data as string)).toEqual([
    '{"value":"first"}',
    '{"value":"first"}',
    '{"value":"second"}',
  ]);
});

test('a setting waits for saves of the same switch and of all at once, and for no other', async () => {
  const { client, calls } = createClient(offline, done, done, done, done, done);
  const changes = [
    { type: 'receiveLike', value: false },
    { type: 'receiveLike', value: true },
    { type: 'acceptLike', value: true },
    { type: 'notificationOff', value: false },
    { type: 'isIntroduceActive', value: true },
  ] as const;
  // All five saves start at once, so the order of the calls shows which of them waited.
  await Promise.all(changes.map(client.setting.putSetting));
  const sent = changes.map((change) => JSON.stringify(change));
  // Each call is shown by its place in `changes`. Save 2 is another switch and overtakes the
  // repeat of 0, while 1 waits for that repeat. Save 3 sets everything and waits for all before
  // it, and 4 waits for 3.
  expect(calls.map(({ data }) => sent.indexOf(data as string))).toEqual([0, 2, 0, 1, 3, 4]);
});

test('neither a server in trouble nor a write that doesn’t repeat itself is called twice', async () => {
  // The third answer must be left over: a 500 is an answer, not a broken line, and the second
  // write lacks `repeatsItself`.
  const { client, calls } = createClient(refuse(500, 'internal_server_error'), offline, done);
  await press(client, again);
  await press(client, { lostAnswer: 'repeat' });
  expect(calls).toHaveLength(2);
});

test('a write to be looked up is never done twice', async () => {
  const lookUp = jest.fn<Promise<Answer | undefined>, []>();
  const write: WriteOptions<Answer> = { lostAnswer: 'look-up', lookUp };
  const { client, calls } = createClient(offline, offline, done, offline);

  // The server says that it has done it.
  lookUp.mockResolvedValueOnce({ data: 'found' });
  // The line broke, but the look-up gives an answer, so the user never hears of the failure.
  expect(await press(client, write)).toBe('found');

  // Nobody can say, neither then nor at the next press: nothing is sent.
  lookUp.mockRejectedValue(new Error('no network'));
  // When the look-up fails as well, the user sees the error of the write itself. The next press
  // looks up before it sends, so there it is the look-up's error that shows.
  expect(await press(client, write)).toBe('Network Error');
  expect(await press(client, write)).toBe('no network');
  expect(calls).toHaveLength(2);

  // It wasn't carried out.
  lookUp.mockResolvedValue(undefined);
  // The look-up now says that nothing was done, so the write is sent and takes the third answer.
  expect(await press(client, write)).toBe('now');
  // This write breaks off and the look-up finds nothing, so the failure is shown and nothing is
  // sent a second time.
  expect(await press(client, write)).toBe('Network Error');
  expect(calls).toHaveLength(4);
});

test('the balance is asked for anew when nobody knows whether something was paid', async () => {
  const invalidate = jest.spyOn(queryClient, 'invalidateQueries');
  const { client } = createClient(done, offline, offline, offline);
  const paid: WriteOptions<Answer> = { lostAnswer: 'paid', lookUp: async () => undefined };
  await press(client, paid);
  await client.post('/write', undefined, repeatable).catch(() => undefined);
  // Neither a paid write that was answered nor a free one whose answer was lost touches the
  // balance.
  expect(invalidate).not.toHaveBeenCalled();
  await press(client, paid);
  expect(invalidate).toHaveBeenCalledWith({ queryKey: QueryKey.StoreBalances });
});

test('what a write changes is asked for anew once no answer has come at all', async () => {
  const invalidate = jest.spyOn(queryClient, 'invalidateQueries');
  // The spy from the test before is still in place and has kept its calls; without clearing them
  // the checks below would count those too.
  invalidate.mockClear();
  const write: WriteOptions<Answer> = { ...again, changes: ['MyProfile'] };
  const { client } = createClient(refuse(400, 'invalid_request'), offline, done, offline, gateway);
  await press(client, write);
  expect(await press(client, write)).toBe('now');
  // So far there was a refusal and a write that succeeded at its second attempt. Both ended in an
  // answer, so the cache stays as it is.
  expect(invalidate).not.toHaveBeenCalled();
  await press(client, write);
  // The broken line and the gateway error together lead to one reload, not one for each attempt.
  expect(invalidate.mock.calls).toEqual([[{ queryKey: QueryKey.MyProfile }]]);
});

type Operation = (...args: unknown[]) => unknown;

/**
 * The check for length keeps out empty objects, for which `every` would be true.
 */
const isGroup = (value: unknown): value is Record<string, Operation> =>
  typeof value === 'object' &&
  value !== null &&
  Object.values(value).length > 0 &&
  Object.values(value).every((part) => typeof part === 'function');

/** Passes for every argument: it can be taken apart, joined and gone through. */
const anything = Object.assign([], { country: 'KR' });

/**
 * Parts of the client itself that aren't groups of operations and are skipped by name.
 */
const ownParts = ['writes', 'listeners'];

/** Every operation that the groups offer, and what it says of lost answers. */
async function listWrites() {
  const { client } = createClient();
  const groups = Object.entries(client).filter(
    ([name, part]) => !ownParts.includes(name) && isGroup(part),
  );
  // Replaces the one method through which the operations' calls pass, so nothing is sent and the
  // options can be read from its arguments.
  const request = jest.spyOn(client, 'request').mockResolvedValue({ data: {} });
  const writes: Record<string, string | undefined> = {};
  for (const [group, operations] of groups) {
    for (const [name, operation] of Object.entries(operations as Record<string, Operation>)) {
      request.mockClear();
      await operation(anything, anything);
      // Looks at the first call only, so an operation must make its own request before any other.
      const [call] = request.mock.calls[0] ?? [];
      if (!call) throw new Error(`${group}.${name} has called nothing`);
      const kind = 'lostAnswer' in call ? call.lostAnswer : undefined;
      // A GET counts as a write once it says what a lost answer means, as `getNearbyMatchCardMore`
      // does. Any other method is listed even without that, so that the test below can find the
      // omission.
      if (kind || call.method !== 'GET') writes[`${group}.${name}`] = kind;
    }
  }
  return writes;
}

test('these are the writes that must not be sent again before somebody has asked', async () => {
  const writes = Object.entries(await listWrites());
  // Every write has to declare itself: one without `lostAnswer` fails here under its own name.
  expect(writes.filter(([, kind]) => !kind)).toEqual([]);
  // A new operation that isn't simply repeatable has to be added to this list, and one that stops
  // being looked up fails the test.
  expect(Object.fromEntries(writes.filter(([, kind]) => kind !== 'repeat'))).toEqual({
    'community.createComment': 'look-up',
    'community.createPost': 'look-up',
    'community.createVote': 'look-up',
    'community.updateNickname': 'look-up',
    'connection.putConnection': 'paid',
    'deleteAccount.postCancelDeleteAccount': 'look-up',
    'nearby.getNearbyMatchCardMore': 'paid',
    'profile.putNickname': 'paid',
    'recommendation.postRecommendationIrregularMore': 'paid',
    'relation.deleteProfileLock': 'paid',
    'relation.postLikeAccept': 'look-up',
    'relation.postLikeSend': 'paid',
  });
});
