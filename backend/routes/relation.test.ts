import type { RatingCards, RecommendationDeck } from '../../src/core/api/records/match';
import type { ServerBadgeCounts } from '../../src/core/api/records/notification';
import type { UserData } from '../../src/core/api/records/person';
import type {
  ConnectionRecord,
  LikeAccepted,
  StationEntry,
} from '../../src/core/api/records/relation';
import type { StoreBalance } from '../../src/core/api/records/store';
import { createTestServer, type TestUser } from '../testServer';
import { day, hour, serverTime } from '../world/time';

const balance = async (user: TestUser) =>
  (await user.get<StoreBalance[]>('/store/v1/balance')).data[0]?.balance;

const station = async (user: TestUser, list: string) =>
  (await user.get<StationEntry[]>(`/relation/${list}`)).data.map(({ profile }) => profile.id);

const receivedLikes = 'v2/station/receive-like';

describe('a like', () => {
  it('costs its sender, reaches the other one and ends in a chat for both', async () => {
    const server = createTestServer();
    const man = await server.as('010-0000-1001');
    const woman = await server.as('010-0000-2001');
    server.pass(hour);

    const sent = await man.post(`/relation/v1/like/${woman.profileId}/send`, {
      category: 'like',
      path: 'etc',
      tags: null,
    });
    expect(sent.data).toMatchObject({ category: 'like' });
    expect(await balance(man)).toBe(116);
    expect(await station(man, 'v1/station/send-like')).toContain(woman.profileId);

    const unseen = (await woman.get<ServerBadgeCounts>('/notification/v1/badge')).data
      .likeFromCount;
    expect(await station(woman, receivedLikes)).toContain(man.profileId);
    expect(
      (await woman.get<ServerBadgeCounts>('/notification/v1/badge')).data.likeFromCount ?? 0,
    ).toBeLessThan(unseen ?? 0);

    const { channelUrl } = (
      await woman.post<LikeAccepted>(`/relation/v1/like/${man.profileId}/accept`, {
        category: 'like',
      })
    ).data;
    expect(
      (await man.get<ConnectionRecord>(`/relation/v1/connection/${channelUrl}`)).data.state,
    ).toBe('connected');
    expect(
      (await man.get<UserData>(`/user/v1/profile/${woman.profileId}`)).data.relation?.relation,
    ).toBe('connection');
    expect(await station(woman, receivedLikes)).not.toContain(man.profileId);
  });

  it('is refused a second time without a price, but can be raised to a spark', async () => {
    const server = createTestServer();
    const man = await server.as('010-0000-1001');
    const woman = await server.as('010-0000-2001');
    const send = (category: string) =>
      man.post(`/relation/v1/like/${woman.profileId}/send`, { category, message: '안녕하세요' });
    await send('like');
    expect((await send('like')).type).toBe('already_done_error');
    expect(await balance(man)).toBe(116);
    expect((await send('special_like')).status).toBe(200);
    expect(await balance(man)).toBe(108);
    const [first] = (await woman.get<StationEntry[]>(`/relation/${receivedLikes}`)).data;
    expect(first).toMatchObject({
      relation: { subRelation: 'receive_special_like' },
      likes: [{ message: '안녕하세요' }],
    });
  });

  it('is not sent when the biscuits do not reach', async () => {
    const server = createTestServer();
    const man = await server.as('010-0000-1002');
    const woman = await server.as('010-0000-2001');
    const refused = await man.post(`/relation/v1/like/${woman.profileId}/send`, {
      category: 'like',
    });
    expect(refused.type).toBe('point_not_enough_with_point_store_purchase_pop_up_error');
    expect(await station(woman, receivedLikes)).not.toContain(man.profileId);
  });

  it('is free for a woman once in five hours', async () => {
    const server = createTestServer();
    const woman = await server.as('010-0000-2001');
    const deck = (await woman.get<RecommendationDeck>('/match/v1/cards')).data.orderItem;
    const sendTo = (card: number) =>
      woman.post(`/relation/v1/like/${deck[card]?.data.profileId}/send`, { category: 'like' });
    await sendTo(0);
    expect(await balance(woman)).toBe(120);
    await sendTo(1);
    expect(await balance(woman)).toBe(116);
    server.pass(5 * hour);
    await sendTo(2);
    expect(await balance(woman)).toBe(116);
  });
});

describe('a card', () => {
  async function meet() {
    const server = createTestServer();
    return {
      server,
      man: await server.as('010-0000-1001'),
      woman: await server.as('010-0000-2001'),
    };
  }
  const like = (sender: TestUser, { profileId }: TestUser) =>
    sender.post(`/relation/v1/like/${profileId}/send`, { category: 'like' });
  const card = async (viewer: TestUser, { profileId }: TestUser) =>
    (await viewer.get<UserData>(`/user/v1/profile/${profileId}`)).data.relation;

  it.each(['its sender', 'its receiver'])(
    'forgets a like that has run out, and %s can send a new one',
    async (who) => {
      const { server, man, woman } = await meet();
      await like(man, woman);
      server.pass(7 * day);
      const [sender, receiver] = who === 'its sender' ? [man, woman] : [woman, man];
      expect(await card(sender, receiver)).toMatchObject({
        relation: 'not_related',
        data: { likes: [] },
      });
      expect((await like(sender, receiver)).data).toMatchObject({ type: 'sent' });
      expect((await card(receiver, sender))?.subRelation).toBe('receive_like');
      const accepted = await receiver.post(`/relation/v1/like/${sender.profileId}/accept`, {});
      expect(accepted.status).toBe(200);
    },
  );

  it('keeps the rating and the like that its viewer has taken off the station', async () => {
    const { man, woman } = await meet();
    await man.post(`/relation/v1/rating/${woman.profileId}/up`, {});
    await like(man, woman);
    const before = await card(man, woman);
    const { ratings, likes } = before?.data ?? {};
    const deletions = [`send-rating/${ratings?.[0]?.id}`, `send-like/${likes?.[0]?.id}`];
    for (const path of deletions)
      expect((await man.remove(`/relation/v1/station/${path}`)).status).toBe(200);
    expect(await station(man, 'v1/station/send-like')).not.toContain(woman.profileId);
    expect(await card(man, woman)).toEqual(before);
  });

  it('tells when a like was first read', async () => {
    const { server, man, woman } = await meet();
    await like(man, woman);
    server.pass(hour / 4);
    const updatedAt = serverTime(server.world.now());
    await card(woman, man);
    server.pass(hour / 4);
    await card(woman, man);
    expect((await card(man, woman))?.data?.likes).toMatchObject([{ isRead: true, updatedAt }]);
  });
});

it('hides two people from each other once one of them has blocked the other', async () => {
  const server = createTestServer();
  const man = await server.as('010-0000-1001');
  const woman = await server.as('010-0000-2001');
  await man.post(`/relation/v1/rating/${woman.profileId}/up`, { path: 'rating' });
  expect(await station(woman, 'v1/station/receive-rating')).toContain(man.profileId);
  await woman.post('/user/v1/block', { targetProfileId: man.profileId, path: 'station' });
  expect(await station(woman, 'v1/station/receive-rating')).not.toContain(man.profileId);
  expect((await man.get(`/user/v1/profile/${woman.profileId}`)).type).toBe('not_found_error');
  expect((await woman.post('/user/v1/block', { targetProfileId: man.profileId })).type).toBe(
    'already_done_error',
  );
});

it('gives a man the next rating cards when his round is over', async () => {
  const server = createTestServer();
  const man = await server.as('010-0000-1001');
  const cardLimits = encodeURIComponent(
    JSON.stringify({ M: { limitSecond: 3600, maxCardCount: 10, topCardCount: 3 } }),
  );
  const round = async () =>
    (await man.get<RatingCards>(`/match/v1/card/rating?cardLimits=${cardLimits}`)).data;
  const { cards, limitExpiredAt } = await round();
  expect(cards).toHaveLength(10);
  for (const { profileId } of cards) await man.post(`/relation/v1/rating/${profileId}/down`, {});
  expect(await round()).toEqual({ cards: [], limitExpiredAt });
  expect((await man.post(`/relation/v1/rating/${cards[0]?.profileId}/up`, {})).type).toBe(
    'duplicate_error',
  );
  server.pass(hour);
  expect((await round()).cards).toHaveLength(10);
});

it('gives the price of a chat back when the other one leaves it', async () => {
  const server = createTestServer();
  const man = await server.as('010-0000-1001');
  const woman = await server.as('010-0000-2001');
  await woman.post(`/relation/v1/like/${man.profileId}/send`, { category: 'like' });
  const { channelUrl, connectionId } = (
    await man.post<LikeAccepted>(`/relation/v1/like/${woman.profileId}/accept`, {})
  ).data;
  const body = { chatServerUrl: channelUrl, connectionId, targetProfileId: woman.profileId };

  expect((await man.put<{ useType: string }>('/relation/v1/connection', body)).data.useType).toBe(
    'point',
  );
  expect((await woman.put<{ useType: string }>('/relation/v1/connection', body)).type).toBe(
    'already_done_error',
  );
  expect((await man.post('/relation/v1/connection/reward', body)).type).toBe('not_found_error');
  server.pass(day);
  await woman.remove(`/relation/v1/connection/${channelUrl}?targetProfileId=${man.profileId}`, {});
  expect(
    (await man.get<ConnectionRecord>(`/relation/v1/connection/${channelUrl}`)).data.reward
      .isRewardable,
  ).toBe(true);
  expect((await woman.get<ConnectionRecord>(`/relation/v1/connection/${channelUrl}`)).type).toBe(
    'not_found_error',
  );
  await man.post('/relation/v1/connection/reward', body);
  expect(await balance(man)).toBe(120);
  expect((await man.post('/relation/v1/connection/reward', body)).type).toBe('already_done_error');
});
