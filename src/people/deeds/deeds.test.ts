import { QueryClient } from '@tanstack/react-query';

import { QueryKey } from '@/core/api';
import type { ApiClient, QueryKeyName } from '@/core/api';
import type { RecommendationDeck } from '@/core/api/records/match';

import { createTestServer } from '../../../backend/testServer';
import { currentDeck } from '../../../backend/world/decks';
import { hexAt, hexIdOf } from '../../../backend/world/hexes';
import { openCell } from '../../../backend/world/nearby';
import type { Person } from '../../../backend/world/people';
import { beginConnection } from '../../../backend/world/relations';
import { hasTag } from '../../../backend/world/tags';
import type { World } from '../../../backend/world/world';
import { createTestClient } from '../__tests__/createTestClient';
import { listsOfPeople, peopleListNames } from '../lists/listsOfPeople';
import type { PeopleListName } from '../lists/listsOfPeople';
import { reloadLists } from '../lists/reloadLists';
import type { Deed } from './deedEffects';
import { beginDeed, dropFromList, recordDeed } from './recordDeed';

const theme = 'recently_join';

/** Its timers would keep the test's process alive for minutes. */
const createCache = () => new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });

const tagOf = (world: World, person: Person) =>
  world.tags.find((tag) => tag.market === person.market && hasTag(person, tag))?.id ?? 0;

const cellOf = ({ location }: Person) =>
  hexIdOf(hexAt(location ?? { latitude: 37.5, longitude: 127 }));

const inPages = <Page>(page: Page) => ({ pages: [page], pageParams: [undefined] });

/** How the app loads each list; `her` is somebody who stands in it. */
const loads: Record<PeopleListName, (api: ApiClient, world: World, her: Person) => unknown> = {
  MatchRecommendationData: async ({ match }) => (await match.getMatchCards()).data,
  RecommendationIrregularData: async ({ recommendation }) =>
    (await recommendation.getRecommendationIrregular({ theme })).data,
  ExploreMatchTagCardList: async ({ match }, world, her) =>
    inPages(await match.getMatchTagCards({ tagId: tagOf(world, her), limit: 100 })),
  NearbyCardList: async ({ nearby }, _world, her) =>
    inPages(await nearby.getNearbyMatchCardList({ hexId: cellOf(her) })),
  MatchRatingCard: async ({ match }) => ({
    ratingData: await match.getRatingMan({ country: 'KR' }),
  }),
  RatingDeck: async ({ match }) => ({
    waiting: (await match.getRatingMan({ country: 'KR' })).data.cards.map((data) => ({
      type: 'rating',
      data,
    })),
  }),
  StationReceiveLike: ({ relation }) => relation.getStationReceiveLike(),
  StationReceiveLikeMore: async ({ relation }) =>
    inPages(await relation.getStationReceiveLikeMore({})),
  StationReceiveRating: ({ relation }) => relation.getStationReceiveRating(),
  StationReceiveRatingMore: async ({ relation }) =>
    inPages(await relation.getStationReceiveRatingMore({})),
  StationSendLike: ({ relation }) => relation.getStationSendLike(),
  StationSendLikeMore: async ({ relation }) => inPages(await relation.getStationSendLikeMore({})),
  StationSendRating: ({ relation }) => relation.getStationSendRating(),
  StationSendRatingMore: async ({ relation }) =>
    inPages(await relation.getStationSendRatingMore({})),
  StationProfileView: ({ relation }) => relation.getProfileView(),
  StationProfileViewMore: async ({ relation }) => inPages(await relation.getProfileView()),
  CommunityReceivedLikes: async ({ community }) => inPages(await community.getReceivedLikes({})),
  CommunitySentLikes: async ({ community }) => inPages(await community.getSentLikes({})),
  ChatChannels: async (_api, world, her) => {
    const isOpen = world.connections.find(
      ({ userIds, endedBy }) => userIds.includes(her.id) && endedBy === undefined,
    );
    const channels = isOpen ? [{ partner: { profileId: her.profileId } }] : [];
    return inPages({ channels });
  },
};

type Between = {
  /** What has been between the two before. */
  sheLikesMe?: true;
  iLikeHer?: true;
  iRatedHer?: true;
  areFriends?: true;
};

/** A man and a woman who stand in all of each other's lists that these beginnings allow. */
async function meet({ sheLikesMe, iLikeHer, iRatedHer, areFriends }: Between) {
  const server = createTestServer();
  const { world } = server;
  const account = await server.as('010-0000-1001');
  const me = world.people.get(account.userId);
  if (!me) throw new Error('He has no account');
  const isOurs = ({ userId, targetUserId }: { userId: number; targetUserId: number }) =>
    userId === me.id || targetUserId === me.id;
  for (const table of [world.likes, world.ratings, world.profileViews] as const)
    for (const { id } of table.filter(isOurs)) table.remove(id);
  const her = world.people.find(
    ({ id, market, gender, userState, location }) =>
      market === 'KR' &&
      gender === 'F' &&
      userState === 'active' &&
      location !== undefined &&
      !world.connections.find(({ userIds }) => userIds.includes(id)),
  );
  if (!her) throw new Error('She is missing');

  const at = world.now();
  const deedOf = (person: Person, other: Person) => () => ({
    userId: person.id,
    targetUserId: other.id,
    at,
    hiddenFrom: [],
    isRead: false,
  });
  const [mine, hers] = [deedOf(me, her), deedOf(her, me)];
  her.createdAt = at;
  currentDeck(world, me).userIds.unshift(her.id);
  openCell(world, me, cellOf(her)).userIds.unshift(her.id);
  world.ratingRounds.add({ userId: me.id, startsAt: at, userIds: [her.id] });
  world.profileViews.add({ ...hers(), path: 'nearby' });
  world.ratings.add({ ...hers(), type: 'up', isQaCard: false });
  if (iRatedHer) world.ratings.add({ ...mine(), type: 'up', isQaCard: false });
  const like = { category: 'like' as const, tags: [], path: 'nearby' };
  if (sheLikesMe) world.likes.add({ ...hers(), ...like });
  if (iLikeHer) world.likes.add({ ...mine(), ...like });
  if (areFriends) beginConnection(world, { ...mine(), ...like });

  const { apiClient } = createTestClient(server, me.id);
  const load = async (name: PeopleListName) => ({
    name,
    data: await loads[name](apiClient, world, her),
  });
  const loadAll = () => Promise.all(peopleListNames.map(load));
  const isIn = (name: PeopleListName, data: unknown) =>
    data !== undefined && listsOfPeople[name].has(data, her.profileId);

  const cache = createCache();
  for (const { name, data } of await loadAll()) cache.setQueryData([name], data);
  const keptBy = (name: QueryKeyName) => cache.getQueryState([name]);
  return {
    apiClient,
    cache,
    profileId: her.profileId,
    userId: her.id,
    phone: her.phone,
    listed: () => peopleListNames.filter((name) => isIn(name, keptBy(name)?.data)),
    awaited: () => peopleListNames.filter((name) => keptBy(name)?.isInvalidated),
    listedByServer: async () =>
      (await loadAll()).filter(({ name, data }) => isIn(name, data)).map(({ name }) => name),
  };
}

type Meeting = Awaited<ReturnType<typeof meet>>;

const suggestions = [
  'MatchRecommendationData',
  'RecommendationIrregularData',
  'ExploreMatchTagCardList',
  'NearbyCardList',
];
const ratingCards = ['MatchRatingCard', 'RatingDeck'];
const both = (name: string) => [name, `${name}More`];
const [receivedLikes, receivedUps, sentLikes, sentUps, visitors] = [
  'StationReceiveLike',
  'StationReceiveRating',
  'StationSendLike',
  'StationSendRating',
  'StationProfileView',
].map(both) as [string[], string[], string[], string[], string[]];

const like = ({ apiClient, profileId }: Meeting, category: 'like' | 'special_like' = 'like') =>
  apiClient.relation.postLikeSend({
    targetProfileId: profileId,
    category,
    path: 'etc',
    tags: null,
  });

const firstOf = (entries: { id: number }[] | undefined) => ({ id: entries?.[0]?.id ?? 0 });

const rate =
  (ratingType: 'up' | 'down') =>
  ({ apiClient, profileId }: Meeting) =>
    apiClient.relation.postRating({ targetProfileId: profileId, ratingType });

const block = ({ apiClient, profileId }: Meeting) =>
  apiClient.block.postBlock({ targetProfileId: profileId, path: 'others' });

type Case = {
  deed: Deed;
  between?: Between;
  act: (meeting: Meeting) => Promise<unknown>;
  /** The lists that she leaves, and those that she comes into. */
  leaves: string[];
  enters?: string[];
};

const cases: Case[] = [
  {
    deed: 'like',
    act: like,
    leaves: [...suggestions, ...ratingCards, ...receivedUps, ...visitors],
    enters: sentLikes,
  },
  {
    deed: 'like',
    between: { iRatedHer: true },
    act: like,
    leaves: [...suggestions, ...receivedUps, ...sentUps, ...visitors],
    enters: sentLikes,
  },
  {
    deed: 'ask-on-board',
    act: ({ apiClient, profileId }) =>
      apiClient.relation.postLikeSend({
        targetProfileId: profileId,
        category: 'like',
        path: 'community',
        tags: null,
      }),
    leaves: [],
    // There under another name, which nothing done to her face may find.
    enters: [],
  },
  {
    deed: 'raise-like',
    between: { iLikeHer: true },
    act: (meeting) => like(meeting, 'special_like'),
    leaves: [],
  },
  {
    deed: 'accept-like',
    between: { sheLikesMe: true, iRatedHer: true },
    act: ({ apiClient, profileId }) =>
      apiClient.relation.postLikeAccept({ targetProfileId: profileId, category: 'like' }),
    leaves: [...suggestions, ...receivedLikes, ...receivedUps, ...sentUps, ...visitors],
    enters: ['ChatChannels'],
  },
  { deed: 'rate-up', act: rate('up'), leaves: ratingCards, enters: sentUps },
  { deed: 'rate-down', act: rate('down'), leaves: ratingCards },
  {
    deed: 'pass-card',
    act: ({ apiClient, profileId, userId }) =>
      apiClient.match.postMatchCardPass({
        cardIndex: 0,
        deckId: 0,
        targetUserId: userId,
        targetProfileId: profileId,
      }),
    leaves: ['MatchRecommendationData'],
  },
  {
    deed: 'pass-received-like',
    between: { sheLikesMe: true },
    act: async ({ apiClient: { relation } }) => {
      const [entry] = (await relation.getStationReceiveLike()).data;
      await relation.deleteStationReceiveLike(firstOf(entry?.likes));
    },
    leaves: receivedLikes,
  },
  {
    deed: 'pass-received-up',
    act: async ({ apiClient: { relation } }) => {
      const [entry] = (await relation.getStationReceiveRating()).data;
      await relation.deleteStationReceiveRating(firstOf(entry?.ratings));
    },
    leaves: receivedUps,
  },
  {
    deed: 'delete-sent-like',
    between: { iLikeHer: true },
    act: async ({ apiClient: { relation } }) => {
      const [entry] = (await relation.getStationSendLike()).data;
      await relation.deleteStationSendLike(firstOf(entry?.likes));
    },
    leaves: sentLikes,
  },
  {
    deed: 'delete-sent-up',
    between: { iRatedHer: true },
    act: async ({ apiClient: { relation } }) => {
      const [entry] = (await relation.getStationSendRating()).data;
      await relation.deleteStationSendRating(firstOf(entry?.ratings));
    },
    leaves: sentUps,
  },
  {
    deed: 'block',
    between: { sheLikesMe: true },
    act: block,
    leaves: [...suggestions, ...ratingCards, ...receivedLikes, ...receivedUps, ...visitors],
  },
  { deed: 'block', between: { iLikeHer: true }, act: block, leaves: sentLikes },
  { deed: 'block', between: { areFriends: true }, act: block, leaves: ['ChatChannels'] },
];

const sorted = (names: readonly string[]) => [...names].sort();

test.each(cases)(
  'after "$deed" ($between) she stands in the lists where the server has her',
  async ({ deed, between = {}, act, leaves, enters = [] }) => {
    const meeting = await meet(between);
    const { cache, profileId, listed, awaited, listedByServer } = meeting;
    const before = listed();
    expect(before).toEqual(expect.arrayContaining(leaves));
    await act(meeting);
    await recordDeed(cache, { deed, profileId });

    const truth = await listedByServer();
    expect(sorted(truth)).toEqual(
      sorted([...before.filter((name) => !leaves.includes(name)), ...enters]),
    );
    const isLoaded = (name: PeopleListName) => !awaited().includes(name);
    expect(listed().filter(isLoaded)).toEqual(truth.filter(isLoaded));
    expect(awaited()).toEqual(expect.arrayContaining(enters));
  },
);

test('an unlocked profile is open in every list', async () => {
  const { cache, profileId } = await meet({});
  const isLocked = (name: QueryKeyName) =>
    /"isProfileUnlock":false/.test(JSON.stringify(cache.getQueryData([name])));
  // Nobody else stands in these.
  const hers = [...receivedUps, ...visitors] as PeopleListName[];
  expect(hers.filter(isLocked)).toEqual(hers);
  await recordDeed(cache, { deed: 'unlock', profileId });
  expect(hers.filter(isLocked)).toEqual([]);
});

describe('a load that began before', () => {
  const later = <Answer>(answer: Answer) =>
    new Promise<Answer>((resolve) => setTimeout(() => resolve(answer), 0));

  async function deckUnderWay() {
    const { cache, profileId, listed } = await meet({});
    const queryKey = QueryKey.MatchRecommendationData;
    const deck = cache.getQueryData(queryKey);
    const reload = () => cache.fetchQuery({ queryKey, queryFn: () => later(deck) });
    const isListed = () => listed().includes('MatchRecommendationData');
    return { cache, profileId, reload, isListed, deed: { deed: 'like', profileId } as const };
  }

  test('the deed does not bring the person back, one after it does', async () => {
    const { cache, reload, isListed, deed } = await deckUnderWay();
    const seen: boolean[] = [];
    const load = reload();
    await recordDeed(cache, deed);
    const stop = cache.getQueryCache().subscribe(() => seen.push(isListed()));
    await load;
    expect(isListed()).toBe(false);
    await reload();
    expect(isListed()).toBe(true);
    stop();
  });

  test('two deeds brings neither person back', async () => {
    const { cache, reload, deed } = await deckUnderWay();
    const shown = () => cache.getQueryData<RecommendationDeck>(QueryKey.MatchRecommendationData);
    const load = reload();
    await recordDeed(cache, deed);
    await recordDeed(cache, { ...deed, profileId: shown()?.orderItem[0]?.data.profileId ?? 0 });
    const after = shown();
    await load;
    expect(shown()).toEqual(after);
  });

  test('the server’s refusal comes in whole', async () => {
    const { cache, reload, isListed, deed } = await deckUnderWay();
    const load = reload();
    const begun = beginDeed(cache, deed);
    await load;
    expect(isListed()).toBe(false);
    begun.undo();
    expect(isListed()).toBe(true);
  });

  test('a person slid out of the list does not bring them back', async () => {
    const { cache, profileId, reload, isListed, deed } = await deckUnderWay();
    await recordDeed(cache, { ...deed, slidesOutOf: 'MatchRecommendationData' });
    expect(isListed()).toBe(true);
    const load = reload();
    void dropFromList(cache, 'MatchRecommendationData', profileId);
    await load;
    expect(isListed()).toBe(false);
  });
});

test('a refusal puts back only its own, in the old place', () => {
  const cache = createCache();
  const entry = (id: number) => ({ profile: { id } });
  const key = QueryKey.StationSendLike;
  const moreKey = QueryKey.StationSendLikeMore;
  cache.setQueryData(key, { data: [1, 2, 3].map(entry) });
  cache.setQueryData(moreKey, { pages: [1, 2, 3].map((id) => ({ data: [entry(id)] })) });
  const idsOf = (list: { data: ReturnType<typeof entry>[] } | undefined) =>
    list?.data.map(({ profile }) => profile.id);
  const refused = beginDeed(cache, { deed: 'delete-sent-like', profileId: 2 });
  beginDeed(cache, { deed: 'delete-sent-like', profileId: 1 });
  refused.undo();
  expect(idsOf(cache.getQueryData(key))).toEqual([2, 3]);
  expect(
    cache
      .getQueryData<{ pages: { data: ReturnType<typeof entry>[] }[] }>(moreKey)
      ?.pages.map(idsOf),
  ).toEqual([[], [2], [3]]);
});

test.each([
  ['done before the refusal', false, false],
  ['refused after it', true, true],
])('a refused pass leaves out whom another deed has taken away, %s', (_, isRefused, isBack) => {
  const cache = createCache();
  cache.setQueryData(['StationReceiveLike'], { data: [{ profile: { id: 1 } }] });
  const pass = beginDeed(cache, { deed: 'pass-received-like', profileId: 1 });
  const block = beginDeed(cache, { deed: 'block', profileId: 1 });
  if (!isRefused) void block.settle();
  pass.undo();
  const list = () => cache.getQueryData<{ data: unknown[] }>(['StationReceiveLike'])?.data;
  expect(list()).toEqual([]);
  if (isRefused) block.undo();
  expect(list()).toHaveLength(isBack ? 1 : 0);
});

test('whoever is blocked by phone number is gone from every list once it has come anew', async () => {
  const { apiClient, cache, phone, listed, awaited, listedByServer } = await meet({
    sheLikesMe: true,
    iRatedHer: true,
  });
  expect(listed()).toContain('MatchRecommendationData');
  await apiClient.block.postBlockFriend({ originalPhoneNumbers: [phone] });
  await reloadLists(cache);
  expect(listed().filter((name) => !awaited().includes(name))).toEqual([]);
  expect(await listedByServer()).toEqual([]);
});
