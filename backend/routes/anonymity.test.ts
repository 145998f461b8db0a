import type {
  CommunityActivityRecord,
  CommunityBadgeRecord,
  CommunityCommentRecord,
  CommunityLikeRecord,
  CommunityPage,
  CommunityPostRecord,
} from '../../src/core/api/records/community';
import type { UserData } from '../../src/core/api/records/person';
import type { LikeResponse, StationEntry } from '../../src/core/api/records/relation';
import { createTestServer, type TestUser } from '../testServer';
import { joinBoard } from '../world/board';
import { castVote, writeComment, writePost } from '../world/boardDeeds';
import { currentDeck } from '../world/decks';
import { hexAt, hexIdOf } from '../world/hexes';
import { openCell } from '../world/nearby';
import type { Person } from '../world/people';
import { beginConnection, rate, viewProfile } from '../world/relations';
import { hasTag } from '../world/tags';

/** Him and her, who have never met but stand in each other's lists, and what she has left on the board. */
async function meet() {
  const server = createTestServer();
  const { world } = server;
  const [him, her] = [await server.as('010-0000-1001'), await server.as('010-0000-2001')];
  const personOf = ({ userId }: TestUser): Person => {
    const person = world.people.get(userId);
    if (!person) throw new Error('The account is missing');
    return person;
  };
  const [man, woman] = [personOf(him), personOf(her)];
  woman.location = man.location ??= { latitude: 37.5, longitude: 127 };
  const hexId = hexIdOf(hexAt(man.location));
  for (const [one, other] of [
    [man, woman],
    [woman, man],
  ] as const) {
    if (!one.hasCommunityProfile) joinBoard(world, one);
    one.createdAt = world.now();
    currentDeck(world, one).userIds.unshift(other.id);
    openCell(world, one, hexId).userIds.unshift(other.id);
    rate(world, one, other, { type: 'up', isQaCard: false });
    viewProfile(world, one, other, 'nearby');
  }
  const text = { categoryId: 1, type: 'normal' as const, title: '비밀', images: [] };
  const [hers, his] = [woman, man].map((author) =>
    writePost(world, author, { ...text, content: '아무도 몰라요' }),
  );
  if (!hers || !his) throw new Error('Nothing was written');
  const comment = writeComment(world, woman, his, '저도요');
  castVote(world, woman, 'post', his, 'upvote');
  const vote = world.votes.all().at(-1);

  const tag = world.tags.find((each) => each.market === 'KR' && hasTag(woman, each))?.id;
  const herTag = world.tags.find((each) => each.market === 'KR' && hasTag(man, each))?.id;
  const lists = [
    'match/v1/cards',
    'match/v1/card/rating',
    'recommendation/v1/irregular/theme/recently_join',
    'recommendation/v1/irregular/theme/nearby_neighborhood',
    `match/v1/card/tag/${tag}?limit=100`,
    `match/v1/card/tag/${herTag}?limit=100`,
    'tag/v1/rank?limit=20',
    `match/v1/card/nearby?hexId=${hexId}`,
    `match/v1/nearby?lat=${man.location.latitude}&lon=${man.location.longitude}`,
    'relation/v2/station/receive-like',
    'relation/v1/station/receive-rating',
    'relation/v1/station/send-like',
    'relation/v1/station/send-rating',
    'relation/v1/station/profile-view',
    'notification/v1/badge',
    'relation/v1/connection/unread-messages',
    'chat/v1/channels',
  ];
  /** All that the two are shown outside the board. */
  const look = async () => {
    const seen: Record<string, unknown> = {};
    for (const [name, user] of Object.entries({ him, her }))
      for (const list of lists) {
        const { status, data } = await user.get(`/${list}`);
        if (status !== 200) throw new Error(`${list} is refused`);
        seen[`${name}: ${list}`] = data;
      }
    return seen;
  };
  // The first look counts as reading.
  await look();

  const ask = (user: TestUser, target: TestUser, more: object = {}) =>
    user.post<LikeResponse>(`/relation/v1/like/${target.profileId}/send`, {
      category: 'like',
      path: 'community',
      sourceType: 'post',
      sourceId: String(hers.id),
      ...more,
    });
  const likeFace = (user: TestUser, target: TestUser, category = 'like') =>
    ask(user, target, { category, path: 'nearby', sourceType: null, sourceId: null });
  const requestsOf = async (user: TestUser, side: 'received' | 'sent') =>
    (await user.get<CommunityPage<CommunityLikeRecord>>(`/community/v1/like/${side}?limit=100`))
      .data.items;
  const consent = async () => {
    const request = (await requestsOf(her, 'received')).find(
      ({ profileId }) => profileId === him.profileId,
    );
    return her.get(`/community/v1/like/${request?.likeId}`);
  };
  const cardOf = async (user: TestUser, target: TestUser) =>
    (await user.get<UserData>(`/user/v1/profile/${target.profileId}`)).data;
  const block = (user: TestUser, target: TestUser) =>
    user.post('/user/v1/block', { targetProfileId: target.profileId, path: 'home' });
  return {
    ...{ world, him, her, man, woman, hers, his, comment, vote },
    ...{ look, ask, likeFace, requestsOf, consent, cardOf, block },
  };
}

type Meeting = Awaited<ReturnType<typeof meet>>;

const board = '/community/v1';

test.each<[string, (meeting: Meeting) => Promise<{ status: number }>]>([
  ['asks the author of a post', ({ him, her, ask }) => ask(him, her)],
  [
    'sparks the author of a comment',
    ({ him, her, ask, comment }) =>
      ask(him, her, {
        category: 'special_like',
        message: '안녕하세요',
        sourceType: 'comment',
        sourceId: String(comment.id),
      }),
  ],
  [
    'asks a voter',
    ({ him, her, ask, vote }) => ask(him, her, { sourceType: 'vote', sourceId: String(vote?.id) }),
  ],
  [
    'asks somebody who has asked back',
    async ({ him, her, ask }) => {
      await ask(him, her);
      return ask(her, him);
    },
  ],
  [
    'only thinks about asking',
    ({ him, her }) => him.get(`/user/v1/profile/${her.profileId}?path=community`),
  ],
  [
    'hides the author',
    ({ him, her }) => him.post(`${board}/block`, { targetProfileId: her.profileId }),
  ],
  [
    'reports the post',
    ({ him, hers }) =>
      him.post(`${board}/report`, { targetType: 'post', targetId: hers.id, reason: 'flooding' }),
  ],
  [
    'votes for the post',
    ({ him, hers }) =>
      him.post(`${board}/post/vote`, {
        targetType: 'post',
        targetId: hers.id,
        voteType: 'upvote',
      }),
  ],
])('nothing changes outside the board when he %s', async (_, act) => {
  const meeting = await meet();
  const before = await meeting.look();
  expect((await act(meeting)).status).toBe(200);
  expect(await meeting.look()).toEqual(before);
});

test.each<[string, (meeting: Meeting) => Promise<unknown>]>([
  ['is liked by face', ({ him, her, likeFace }) => likeFace(him, her)],
  [
    'is a friend',
    async ({ world, man, woman }) =>
      beginConnection(world, {
        userId: man.id,
        targetUserId: woman.id,
        category: 'like',
        path: 'nearby',
      }),
  ],
  ['was blocked', ({ him, her, block }) => block(him, her)],
  ['has blocked the reader', ({ him, her, block }) => block(her, him)],
])('on the board nobody can tell that the author %s', async (_, become) => {
  const meeting = await meet();
  const { him, her, hers, his, ask, requestsOf } = meeting;
  const look = async () => ({
    post: {
      ...(await him.get<CommunityPostRecord>(`${board}/post/${hers.id}`)).data,
      viewCount: 0,
    },
    comments: (
      await him.get<CommunityPage<CommunityCommentRecord>>(`${board}/post/${his.id}/comment`)
    ).data,
    voters: (await him.get(`${board}/post/${his.id}/voters`)).data,
    news: (await him.get<CommunityPage<CommunityActivityRecord>>(`${board}/activity`)).data,
  });
  await look();
  const before = await look();
  await become(meeting);
  expect(await look()).toEqual(before);
  expect((await ask(him, her)).data).toMatchObject({ type: 'sent' });
  expect((await requestsOf(him, 'sent'))[0]).toMatchObject({
    profileId: her.profileId,
    isViewed: false,
    profileImage: null,
  });
});

test('her consent shows each of them who the other one is', async () => {
  const { him, her, ask, consent, cardOf, requestsOf, look } = await meet();
  await ask(him, her);
  expect((await cardOf(her, him)).relation).toMatchObject({ subRelation: 'both_up' });
  expect(await consent()).toMatchObject({ data: { profileId: him.profileId } });
  expect((await cardOf(her, him)).relation).toMatchObject({ subRelation: 'receive_like' });
  expect((await cardOf(him, her)).relation).toMatchObject({ subRelation: 'send_like' });
  for (const [user, side] of [
    [him, 'sent'],
    [her, 'received'],
  ] as const)
    expect((await requestsOf(user, side))[0]?.profileImage).toMatch(/portrait/);
  expect(JSON.stringify((await look())['him: match/v1/cards'])).not.toContain(
    `"profileId":${her.profileId},`,
  );
  await her.post(`/relation/v1/like/${him.profileId}/accept`, { category: 'like' });
  const news = (await him.get<CommunityPage<CommunityActivityRecord>>(`${board}/activity`)).data;
  expect(news.items[0]).toMatchObject({ type: 'connected' });
});

test('who has asked on the board meets the face as a stranger, and can like it', async () => {
  const { him, her, ask, likeFace, cardOf, consent, requestsOf } = await meet();
  const stranger = await cardOf(him, her);
  await ask(him, her);
  expect(await cardOf(him, her)).toEqual(stranger);
  expect((await likeFace(him, her)).data).toMatchObject({ type: 'sent' });
  expect((await likeFace(him, her)).type).toBe('already_done_error');

  const received = (await her.get<StationEntry[]>('/relation/v2/station/receive-like')).data;
  expect(received.map(({ profile }) => profile.id)).toContain(him.profileId);
  const request = { profileId: her.profileId, isViewed: false, profileImage: null };
  expect((await requestsOf(him, 'sent'))[0]).toMatchObject(request);
  await consent();
  expect((await requestsOf(him, 'sent'))[0]).toMatchObject({
    ...request,
    isViewed: true,
    profileImage: expect.stringMatching(/portrait/),
  });
});

test('one consent is enough for two who have asked each other', async () => {
  const { him, her, his, ask, consent, cardOf, requestsOf } = await meet();
  await ask(him, her);
  await ask(her, him, { sourceId: String(his.id) });
  await consent();
  for (const user of [him, her])
    for (const side of ['sent', 'received'] as const)
      expect((await requestsOf(user, side))[0]).toMatchObject({ isViewed: true });
  await her.post(`/relation/v1/like/${him.profileId}/accept`, {});
  expect((await cardOf(him, her)).relation?.data?.likes).toEqual([]);
  const left = (await requestsOf(him, 'received')).map(({ profileId }) => profileId);
  expect(left).not.toContain(her.profileId);
});

test('a spark to the face leaves the request on the board, and both are answered at once', async () => {
  const { him, her, hers, ask, likeFace, cardOf, consent, requestsOf } = await meet();
  await ask(him, her);
  await consent();
  expect((await likeFace(him, her, 'special_like')).data).toMatchObject({ type: 'sent' });
  expect((await requestsOf(her, 'received'))[0]).toMatchObject({ profileId: him.profileId });
  expect((await cardOf(her, him)).relation?.subRelation).toBe('receive_special_like');

  await her.post(`/relation/v1/like/${him.profileId}/accept`, {});
  expect((await cardOf(him, her)).relation?.data?.likes).toEqual([]);
  const { canSendLike } = (await him.get<CommunityPostRecord>(`${board}/post/${hers.id}`)).data;
  expect(canSendLike).toBe(false);
  const newsOf = async (user: TestUser) =>
    (await user.get<CommunityPage<CommunityActivityRecord>>(`${board}/activity`)).data.items;
  expect((await newsOf(her))[0]).toMatchObject({ type: 'connected' });

  const channelUrl = (await cardOf(him, her)).relation?.data?.connection?.channelUrl;
  await him.remove(`/relation/v1/connection/${channelUrl}`);
  // What was answered can't be opened again.
  expect((await newsOf(her))[0]?.metadata).toMatchObject({ isViewed: true });
});

test('who likes the face of somebody anonymous is told nothing of it, and neither is the other one', async () => {
  const { him, her, ask, likeFace, requestsOf } = await meet();
  await ask(him, her);
  const badge = async () => (await her.get<CommunityBadgeRecord>(`${board}/badge`)).data;
  const unread = await badge();
  expect((await likeFace(her, him)).data).toMatchObject({ type: 'sent' });
  await her.get(`/user/v1/profile/${him.profileId}`);
  expect(await badge()).toEqual(unread);

  const received = (await him.get<StationEntry[]>('/relation/v2/station/receive-like')).data;
  expect(received.map(({ profile }) => profile.id)).toContain(her.profileId);
  expect((await him.post(`/relation/v1/like/${her.profileId}/accept`, {})).status).toBe(200);
  expect((await requestsOf(him, 'sent'))[0]).toMatchObject({ isViewed: false });
  const news = (await her.get<CommunityPage<CommunityActivityRecord>>(`${board}/activity`)).data;
  expect(news.items[0]).toMatchObject({
    type: 'send_community_like',
    metadata: { actorProfileImage: null },
  });
});

test('a block keeps an anonymous request from ever showing a face', async () => {
  const { him, her, ask, consent, block, requestsOf } = await meet();
  await ask(him, her);
  await block(her, him);
  expect((await consent()).status).toBe(404);
  expect((await requestsOf(him, 'sent'))[0]).toMatchObject({ isViewed: false });
});
