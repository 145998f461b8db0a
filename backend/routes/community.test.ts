/*
 * Runs the community's routes against a fresh test server for each case, mostly through requests
 * made as signed-in users. Some cases reach into `server.world` directly, to prepare rows or to
 * compare an answer with the full data. Time stands under the tests' control through
 * `server.pass`, which the cases on renaming and on bans depend on. The order of calls matters in
 * many of them, because reading a list or opening a request changes what the next call returns.
 */
import type {
  CommunityActivityRecord,
  CommunityBadgeRecord,
  CommunityCommentRecord,
  CommunityLikeRecord,
  CommunityMetadataRecord,
  CommunityPage,
  CommunityPostRecord,
  CommunityPostSummary,
} from '../../src/core/api/records/community';
import { createTestServer, type TestUser } from '../testServer';
import { openRequest, requestFriend } from '../world/boardDeeds';
import { profileResources } from '../world/seed/resource';
import { hour } from '../world/time';

const community = '/community/v1';

/**
 * Fields in `more` replace the defaults, so a case names just what it is about. Returns the id of
 * the new post.
 */
const write = async (user: TestUser, more: object = {}) => {
  const post = { categoryId: 1, title: '산책', content: '같이 걸어요', ...more };
  return (await user.post<{ id: number }>(`${community}/post`, post)).data.id;
};

/**
 * Hands back the whole response, so that cases can look at `status` as well as at `data`.
 */
const read = (user: TestUser, id: number) =>
  user.get<CommunityPostRecord>(`${community}/post/${id}`);

it('tells an author what others did with a post', async () => {
  const server = createTestServer();
  const author = await server.as('010-0000-1002');
  const reader = await server.as('010-0000-2001');
  const id = await write(author);
  // Kept in a constant because the same vote is sent twice: the first sets it, the second takes it
  // back.
  const vote = { targetType: 'post', targetId: id, voteType: 'upvote' };
  await reader.post(`${community}/post/vote`, vote);
  await reader.post(`${community}/post/${id}/comment`, { content: '좋아요' });
  expect((await read(author, id)).data).toMatchObject({
    upvoteCount: 1,
    commentCount: 1,
    isMine: true,
  });

  const badge = () => author.get<CommunityBadgeRecord>(`${community}/badge`);
  // One for the upvote and one for the comment.
  expect((await badge()).data.notificationCount).toBe(2);
  // Loading the activity also marks it as seen, so the badge has to be read before this and again
  // after it.
  const { items } = (
    await author.get<CommunityPage<CommunityActivityRecord>>(`${community}/activity`)
  ).data;
  // Newest first: the comment was sent after the vote.
  expect(items.map(({ type }) => type)).toEqual(['post_comment', 'post_upvote']);
  expect((await badge()).data.notificationCount).toBe(0);

  // Repeating the vote removes it, so the count goes from 1 to 0 and the reader has no reaction
  // left.
  await reader.post(`${community}/post/vote`, vote);
  expect((await read(reader, id)).data).toMatchObject({ upvoteCount: 0, myReaction: null });
});

it('gives another name to nothing that was written before, and the old one to nobody else', async () => {
  const server = createTestServer();
  const author = await server.as('010-0000-1001');
  const reader = await server.as('010-0000-2001');
  const nameOf = async (id: number) => (await read(reader, id)).data.author.nickname;
  const rename = (user: TestUser, nickname: string) =>
    user.patch(`${community}/user/nickname`, { nickname });
  const before = await write(author);
  const name = await nameOf(before);
  // Sent while the author still has the old name, so that the list of sent requests can be checked
  // against it below.
  await reader.post(`/relation/v1/like/${author.profileId}/send`, {
    category: 'like',
    path: 'community',
    sourceType: 'post',
    sourceId: String(before),
  });
  // Puts an hour between the writing and the rename. Names are looked up by time, so the two
  // moments have to differ.
  server.pass(hour);
  await rename(author, '새이름');
  // The old post keeps the first name, and a post written after the rename carries the new one.
  expect([await nameOf(before), await nameOf(await write(author))]).toEqual([name, '새이름']);
  const { items } = (await reader.get<CommunityPage<CommunityLikeRecord>>(`${community}/like/sent`))
    .data;
  // The request keeps the name the reader saw when sending it.
  expect(items[0]?.nickname).toBe(name);

  // A name somebody has given up stays taken for others, while its former owner may return to it.
  expect((await rename(reader, name)).type).toBe('duplicate_error');
  expect((await rename(author, name)).status).toBe(200);
});

it('keeps a friend request from the board anonymous until it is opened', async () => {
  const server = createTestServer();
  const author = await server.as('010-0000-1001');
  const reader = await server.as('010-0000-2001');
  // The post's id travels as a string here, unlike in the vote and comment bodies.
  const source = { path: 'community', sourceType: 'post', sourceId: String(await write(author)) };
  await reader.post(`/relation/v1/like/${author.profileId}/send`, { category: 'like', ...source });
  // A function rather than a value, because the same list is loaded before and after the opening.
  const received = async () =>
    (await author.get<CommunityPage<CommunityLikeRecord>>(`${community}/like/received`)).data
      .items[0];
  const like = await received();
  expect(like).toMatchObject({ profileImage: null, isViewed: false, sourceType: 'post' });
  // Fetching the single request is what opens it. From then on the sender's profile id and picture
  // are given away.
  const opened = await author.get<{ profileId: number }>(`${community}/like/${like?.likeId}`);
  expect(opened.data.profileId).toBe(reader.profileId);
  expect((await received())?.profileImage).toMatch(/portrait/);
});

it('pages the latest posts without a gap or a repeat', async () => {
  const server = createTestServer();
  const user = await server.as('010-0000-1001');
  const seen: number[] = [];
  // Empty for the first page; each later page sends the id and the feed score of the last post
  // seen.
  let cursor = '';
  for (let hasNext = true; hasNext;) {
    const path = `${community}/post?type=default&categoryId=1&limit=4${cursor}`;
    const page = (await user.get<CommunityPage<CommunityPostSummary>>(path)).data;
    seen.push(...page.items.map(({ id }) => id));
    const last = page.items.at(-1);
    cursor = `&lastId=${last?.id}&lastFeedScore=${last?.feedScore}`;
    // With ten posts the loop would load 4, 4 and 2, and stop when `hasNext` turns false.
    hasNext = page.hasNext;
  }
  // A repeated post would make the set smaller than the list.
  expect(new Set(seen).size).toBe(seen.length);
  // Compared with the world itself, so a post skipped between two pages shows up as a missing one.
  expect(seen).toHaveLength(server.world.posts.filter(({ categoryId }) => categoryId === 1).length);
});

// A two-digit code takes in the longer codes that begin with it: 11 finds 1113. Several codes add
// up, so the second row expects meetings from both places.
it.each([
  ['regionCodes=11', ['1113']],
  ['regionCodes=1113&regionCodes=26', ['1113', '2608']],
])('finds meetings by %s', async (query, codes) => {
  const user = await createTestServer().as('010-0000-1001');
  const path = `${community}/post?categoryId=1&postType=hangout&${query}`;
  const { items } = (await user.get<CommunityPage<CommunityPostSummary>>(path)).data;
  // Demands the listed codes in any order and allows others beside them. It also fails on an empty
  // list, which `every` below would let pass.
  expect(items.map(({ regionCode }) => regionCode)).toEqual(expect.arrayContaining(codes));
  // Compares the first two digits alone: 2608 is cut to 26, so another meeting whose code begins
  // with 26 passes too.
  expect(
    items.every(({ regionCode }) => codes.some((code) => regionCode?.startsWith(code.slice(0, 2)))),
  ).toBe(true);
});

it('keeps the replies of a deleted comment, and takes answers to them', async () => {
  const server = createTestServer();
  const author = await server.as('010-0000-1001');
  const id = await write(author);
  const comments = `${community}/post/${id}/comment`;
  const parentId = (await author.post<{ id: number }>(comments, { content: '첫 댓글' })).data.id;
  // The answer has to exist before its parent is deleted, since the case is about what remains
  // below.
  await author.post(comments, { content: '답글', parentId });
  await author.remove(`${comments}/${parentId}`);
  const { items } = (await author.get<CommunityPage<CommunityCommentRecord>>(comments)).data;
  // The deleted comment is still listed and still carries its reply.
  expect(items).toMatchObject([{ isDeleted: true, children: [{ content: '답글' }] }]);
  // Two were written and one deleted; the reply below a deleted parent goes on counting.
  expect((await read(author, id)).data.commentCount).toBe(1);
  expect(items[0]?.children?.[0]?.canReply).toBe(true);
  // `parentId` still names the deleted comment, so this answers below it.
  expect((await author.post(comments, { content: '또 답글', parentId })).status).toBe(200);
});

it('keeps the spicy half open when the result that opened it is taken off the profile', async () => {
  const server = createTestServer();
  const user = await server.as('010-0000-1001');
  // Starts the user without any test result, so that nothing but the test taken below can open the
  // category.
  Object.assign(server.world.people.get(user.userId) ?? {}, { testResults: [] });
  // Takes the results off the profile by saving an empty list of tags.
  const hideResults = () => user.put('/user/v1/profile', { personalityTestTags: [] });
  const isOpen = async () =>
    (await user.get<CommunityMetadataRecord>(`${community}/metadata`)).data.user.categoryAccess
      .spicy;
  await hideResults();
  // Checked beforehand, as the later `true` would prove nothing if the category had been open from
  // the start.
  expect(await isOpen()).toBe(false);
  // Any result whose name has this prefix will do; the case does not depend on a particular one.
  const result = Object.values(profileResources.KR.personalityTestDetail ?? {}).find(({ name }) =>
    name.startsWith('bdsm_'),
  );
  await user.post('/personality-test/v1', { personalityTestDetailName: result?.name });
  expect((await hideResults()).status).toBe(200);
  // The results are off the profile again by now, and the access stays.
  expect(await isOpen()).toBe(true);
  // Goes past the flag in the metadata: writing and reading in category 2 have to work as well.
  expect((await read(user, await write(user, { categoryId: 2 }))).status).toBe(200);
});

it.each(['like/received', 'like/sent', 'activity'])(
  'fills the pages of %s with those who are not blocked',
  async (list) => {
    const server = createTestServer();
    const { world } = server;
    const user = await server.as('010-0000-1002');
    const me = world.people.get(user.userId);
    if (!me) throw new Error('Nobody reads');
    // The last five who match, used by their index from here on. Requests are made in this order,
    // so index 4 is the newest.
    const others = world.people
      .filter(
        ({ market, gender, userState }) =>
          market === 'KR' && gender === 'F' && userState === 'active',
      )
      .slice(-5);
    for (const other of others) {
      // For the sent list the user is the sender; for the other two lists the user receives.
      const [from, to] = list === 'like/sent' ? [me, other] : [other, me];
      const request = requestFriend(world, from, to, { category: 'like' });
      // What comes back with a `channelUrl` is not a request waiting to be opened, and the check
      // also narrows the type for `openRequest`.
      if (!('channelUrl' in request)) openRequest(world, request);
    }
    // Writes to the world directly and takes indexes into `others`, so a block can fall between
    // two pages.
    const block = (...places: number[]) =>
      me.blockedPhones.push(...places.map((place) => others[place]?.phone ?? ''));
    type Entry = Partial<CommunityLikeRecord & CommunityActivityRecord>;
    const load = async (query: string) =>
      (await user.get<CommunityPage<Entry>>(`${community}/${list}?${query}`)).data;
    // Requests carry the profile id themselves, activities inside their metadata.
    const people = ({ items }: CommunityPage<Entry>) =>
      items.map((item) => item.profileId ?? item.metadata?.actorProfileId);

    // Of the order 4, 3, 2, 1, 0 this removes the first two, so a page of two has to hold 2 and 1.
    // Blocking after the cut would leave it empty.
    block(3, 4);
    const first = await load('limit=2');
    expect(people(first)).toEqual([others[2]?.profileId, others[1]?.profileId]);
    // The one whom the page has ended with.
    block(1);
    const last = first.items.at(-1);
    // The cursor names a row that has just left the list. The page must go on behind it all the
    // same and hold 0.
    const next = await load(`limit=2&lastId=${last?.likeId ?? last?.id}`);
    // The total is 2 because 2 and 0 are left of the five. The activity is not checked for a
    // total.
    expect(next).toMatchObject({ hasNext: false, ...(list !== 'activity' && { totalCount: 2 }) });
    expect(people(next)).toEqual([others[0]?.profileId]);
  },
);

it('closes the board to a banned member until the ban is over', async () => {
  const server = createTestServer();
  const user = await server.as('010-0000-1001');
  // Measured on the server's clock, which `server.pass` moves, and not on the machine's.
  const until = new Date(server.world.now() + hour).toISOString();
  const boardBan = { until, reasonType: 'TEMPORARY', reason: '도배' };
  await server.call('POST', '/control/user', { userId: user.userId, boardBan });
  // Reading one's own posts is refused too, so the ban covers more than writing.
  expect((await user.get(`${community}/post/me`)).type).toBe('feature_suspended_error');
  // Moves on by exactly the length of the ban, after which the same request goes through.
  server.pass(hour);
  expect((await user.get(`${community}/post/me`)).status).toBe(200);
});

it('keeps the blanks of a post, and takes none without a title or a text', async () => {
  const user = await createTestServer().as('010-0000-1001');
  // Leading blanks and closing line breaks have to come back unchanged.
  const content = '  첫 줄을 들여 써요\n\n';
  expect((await read(user, await write(user, { content }))).data.content).toBe(content);
  // For the text a single blank is enough, whereas a title of blanks is refused below.
  expect((await read(user, await write(user, { content: ' ' }))).data.content).toBe(' ');
  // The text is the blank that was just accepted, so each 400 below comes from the one field
  // replaced in that round.
  const post = { categoryId: 1, title: '산책', content: ' ' };
  for (const missing of [{ title: ' ' }, { content: '' }]) {
    expect((await user.post(`${community}/post`, { ...post, ...missing })).status).toBe(400);
  }
});

test('who hides an author reads no more of them anywhere on the board, and stays their friend', async () => {
  const server = createTestServer();
  const reader = await server.as('010-0000-1001');
  const { world } = server;
  // The high limit keeps the post from being absent merely because it fell on a later page.
  const upvoted = () =>
    reader.get<{ items: { id: number }[] }>('/community/v1/vote/my-upvotes?limit=100');
  const post = world.posts.find(
    ({ userId, categoryId }) => userId !== reader.userId && categoryId === 1,
  );
  const author = world.people.get(post?.userId ?? 0);
  if (!post || !author) throw new Error('Nobody writes');
  // Added to the world directly, as the case is about reading votes and not about casting them.
  world.votes.add({ userId: reader.userId, targetType: 'post', targetId: post.id, type: 'upvote' });
  // Shows that the post is listed at first; without this the check after the block could pass for
  // the wrong reason.
  expect((await upvoted()).data.items).toContainEqual(expect.objectContaining({ id: post.id }));
  await reader.post('/community/v1/block', { targetProfileId: author.profileId });
  expect((await upvoted()).data.items).not.toContainEqual(expect.objectContaining({ id: post.id }));
  // The same answer as for a post that does not exist.
  expect((await reader.get(`/community/v1/post/${post.id}`)).type).toBe('not_found_error');
  // The profile lies outside the board and stays open, so the block reaches no further than the
  // community.
  expect((await reader.get(`/user/v1/profile/${author.profileId}`)).status).toBe(200);
});
