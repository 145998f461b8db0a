import { waitFor } from '@testing-library/react-native';

import { userEvent } from '@/core/analytics';
import { createQueryKey, QueryKey } from '@/core/api';
import type { LikeEntry, RelationRecord } from '@/core/api/records/person';
import type { UserProfileBody } from '@/core/api/records/profile';
import { initI18n } from '@/core/i18n';
import { safeRouter } from '@/core/navigation/safeRouter';
import { createTestStation } from '@/features/station/__tests__/createTestStation';
import { useReceiveLikeList } from '@/features/station/lists/useReceiveLikeList';
import type { ProfileCardParams } from '@/people/profile-card/profileCardParams';

import { connectionOf, rate, sendLike } from '../../../backend/world/relations';
import { useProfileCardActions } from './actions/useProfileCardActions';
import { useProfileCardDetail } from './detail/useProfileCardDetail';
import { useProfileCardRating } from './rating/useProfileCardRating';

const mockIsFocused = jest.fn(() => true);
jest.mock('expo-router', () => ({
  ...jest.requireActual<object>('expo-router'),
  useNavigation: () => ({ isFocused: mockIsFocused }),
}));
jest.mock('@/core/navigation/safeRouter', () => ({
  safeRouter: { canDismiss: jest.fn(), dismissTo: jest.fn(), navigate: jest.fn(), back: jest.fn() },
}));
jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));

const log = jest.spyOn(userEvent, 'log').mockReturnValue();
const events = (name: string) =>
  log.mock.calls.filter(([logged]) => logged === name).map(([, properties]) => properties);

const router = jest.mocked(safeRouter);

beforeAll(() => initI18n('ko'));
beforeEach(() => {
  jest.clearAllMocks();
  mockIsFocused.mockReturnValue(true);
  router.canDismiss.mockReturnValue(true);
});

const liked = { category: 'like', path: 'etc', tags: [] } as const;

/** A stranger's card on the screen of a user. */
async function openCard(params: ProfileCardParams = {}, phone = '010-0000-1001') {
  let profileId = NaN;
  const station = await createTestStation(phone, () => {
    const { detail, refetch } = useProfileCardDetail(profileId);
    return {
      detail,
      refetch,
      received: useReceiveLikeList(),
      actions: useProfileCardActions({ detail, params }),
      rating: useProfileCardRating({ detail, funnel: params.from }),
    };
  });
  const other = station.stranger();
  return {
    ...station,
    other,
    /** After `prepare` on the server. */
    async show(prepare?: () => void) {
      prepare?.();
      profileId = other.profileId;
      await station.settle(() => station.hooks().received.refetch());
      await waitFor(() => expect(station.hooks().detail?.profileId).toBe(profileId));
    },
  };
}

const sendsLike = { sheet: 'like', action: 'send-like' } as const;

test.each<[string, ProfileCardParams, object]>([
  ['the recommendations', { from: 'recommendation' }, { pathname: 'main/home', params: {} }],
  ['the people nearby', { from: 'nearby' }, { pathname: 'main/home/nearby', params: {} }],
  [
    'the people of a tag',
    { from: 'explore', exploreParams: { tagId: 3, category: 'interest', name: '등산' } },
    { pathname: 'explore/tag-detail', params: { tagId: 3, category: 'interest', name: '등산' } },
  ],
])('a like returns to %s with its outcome', async (_, params, target) => {
  const { show, settle, hooks, willPress, other } = await openCard(params);
  await show();
  await settle(() => hooks().actions.handleSendLike({ isSpecialLike: false }));
  expect(router.dismissTo).not.toHaveBeenCalled();

  willPress(sendsLike);
  await settle(() => hooks().actions.handleSendLike({ isSpecialLike: false }));
  const outcome = { from: 'profile-card', profileId: other.profileId, action: 'send-like' };
  expect(router.dismissTo).toHaveBeenCalledTimes(1);
  expect(router.dismissTo.mock.calls[0]?.[0]).toEqual({
    ...target,
    params: { ...(target as { params: object }).params, ...outcome },
  });
  expect(events('send_like')).toMatchObject([{ source: params.from }]);
});

test('a spark from the first screen of the stack opens the screen that wants to know', async () => {
  const { show, settle, hooks, willPress } = await openCard({ from: 'recommendation' });
  await show();
  router.canDismiss.mockReturnValue(false);
  willPress({ sheet: 'spark', action: 'send-special-like', value: { message: '' } });
  await settle(() => hooks().actions.handleSendLike({ isSpecialLike: true }));
  expect(router.navigate).toHaveBeenCalledWith(
    expect.objectContaining({ params: expect.objectContaining({ action: 'send-special-like' }) }),
  );
});

test('a like that was sent from another device closes the card, without a second event', async () => {
  const { show, settle, hooks, willPress, server, person, other } = await openCard();
  await show();
  sendLike(server.world, person, other, { ...liked, tags: [] });
  willPress(sendsLike);
  await settle(() => hooks().actions.handleSendLike({ isSpecialLike: false }));
  expect(router.back).toHaveBeenCalledTimes(1);
  expect(events('send_like')).toEqual([]);
});

test('nothing is sent while the server tells of a like that waits to be looked at', async () => {
  const { show, settle, hooks, person, cache, toasts, shown } = await openCard();
  await show();
  const waiting = { userId: person.id, category: 'like', property: { isViewed: false } };
  const relation: RelationRecord = {
    relation: 'not_related',
    data: { likes: [waiting as LikeEntry] },
  };
  await settle(async () =>
    cache.setQueriesData<UserProfileBody>(
      { queryKey: QueryKey.UserProfile },
      (body) => body && { ...body, data: { ...body.data, relation } },
    ),
  );
  await settle(() => hooks().actions.handleSendLike({ isSpecialLike: true }));
  expect(toasts()).toEqual(['상대에게 스파크 신청할 수 없어요']);
  expect(shown).toEqual([]);
});

test.each([undefined, 'user_state_invalid_error'])(
  'a like refused with %s leaves the card open',
  async (type) => {
    const { show, settle, hooks, willPress, server, toasts } = await openCard();
    await show();
    server.controls.faults = [{ path: '/api/mirvo/relation/v1/like', status: 500, type }];
    willPress(sendsLike);
    await settle(() => hooks().actions.handleSendLike({ isSpecialLike: false }));
    expect(toasts()).toEqual(['일시적인 오류가 발생했어요']);
    expect(router.back).not.toHaveBeenCalled();
  },
);

test('an accepted like connects the two, leaves the list and goes one step back', async () => {
  const card = await openCard({ from: 'station-receive-like' });
  const { show, settle, hooks, server, person, other, countUnread } = card;
  await show(() => sendLike(server.world, other, person, { ...liked, tags: [] }));
  const isListed = () =>
    hooks().received.items.some(({ profileId }) => profileId === other.profileId);
  expect(isListed()).toBe(true);
  await settle(() => hooks().actions.handleAcceptLike());
  expect(connectionOf(server.world, person, other)).toBeDefined();
  expect(isListed()).toBe(false);
  expect(countUnread).toHaveBeenCalledTimes(1);
  expect(router.back).toHaveBeenCalledTimes(1);
  expect(events('accept_like')).toMatchObject([{ source: 'profile_card_received_like' }]);
});

test('an answer that comes after the user has left closes no other screen', async () => {
  const { show, settle, hooks, server, person, other } = await openCard();
  await show(() => sendLike(server.world, other, person, { ...liked, tags: [] }));
  mockIsFocused.mockReturnValue(false);
  await settle(() => hooks().actions.handleAcceptLike());
  expect(connectionOf(server.world, person, other)).toBeDefined();
  expect(router.back).not.toHaveBeenCalled();
});

test('who was liked is not recommended again when the user has left their card before', async () => {
  const { show, settle, hooks, willPress, cache, other } = await openCard({
    from: 'recommendation',
  });
  await show();
  const cardOf = (profileId: number) => ({ type: 'recommendation_card', data: { profileId } });
  const deckKey = createQueryKey('MatchRecommendationData');
  cache.setQueryData(deckKey, { orderItem: [cardOf(other.profileId), cardOf(-1)] });
  mockIsFocused.mockReturnValue(false);
  willPress(sendsLike);
  await settle(() => hooks().actions.handleSendLike({ isSpecialLike: false }));
  expect(cache.getQueryData(deckKey)).toEqual({ orderItem: [cardOf(-1)] });
  expect(router.dismissTo).not.toHaveBeenCalled();
});

test.each([
  { from: 'nearby', key: createQueryKey('NearbyCardList', '1.1') },
  { from: 'explore', key: createQueryKey('ExploreMatchTagCardList', { tagId: 3 }) },
] as const)(
  'who was liked leaves the $from list also when the card was left before',
  async ({ from, key }) => {
    const { show, settle, hooks, willPress, cache, other } = await openCard({ from });
    await show();
    const pagesOf = (...ids: number[]) => ({
      pages: ids.map((profileId) => ({ data: { cards: [{ profileId }] } })),
      pageParams: ids,
    });
    cache.setQueryData(key, pagesOf(-1, other.profileId));
    // A load that is still on its way knows nothing of the like.
    let answer = (_pages: object) => {};
    const load = cache.fetchQuery({
      queryKey: key,
      queryFn: () => new Promise<object>((resolve) => (answer = resolve)),
    });
    load.catch(() => undefined);
    mockIsFocused.mockReturnValue(false);
    willPress(sendsLike);
    await settle(() => hooks().actions.handleSendLike({ isSpecialLike: false }));
    await settle(async () => answer(pagesOf(-1, other.profileId)));
    expect(cache.getQueryData(key)).toMatchObject({
      pages: [{ data: { cards: [{ profileId: -1 }] } }, { data: { cards: [] } }],
    });
  },
);

test('a rating shows at once, and who likes each other learns it', async () => {
  const { show, settle, hooks, server, person, other, toasts } = await openCard({ from: 'nearby' });
  await show(() => rate(server.world, other, person, { type: 'up', score: 100, isQaCard: false }));
  await settle(() => hooks().rating.handleRatingUp('double_up'));
  await waitFor(() => expect(hooks().rating.myRating?.type).toBe('double_up'));
  expect(toasts()).toEqual(['서로 호감 있어요! 친구 신청해 보세요']);
  expect(events('give_rating')).toMatchObject([
    { source: 'nearby', context: 'double_up', is_both_up: true },
  ]);
});

test.each<{ type: 'up' | 'down'; texts: string[] }>([
  { type: 'up', texts: ['이미 평가한 유저에요'] },
  { type: 'down', texts: [] },
])('$type after a rating from another device', async ({ type, texts }) => {
  const card = await openCard({}, '010-0000-2001');
  const { show, settle, hooks, server, person, other, toasts } = card;
  await show();
  rate(server.world, person, other, { type: 'up', score: 100, isQaCard: false });
  const { handleRatingUp, handleRatingDown } = hooks().rating;
  await settle(() => (type === 'up' ? handleRatingUp('up', 80) : handleRatingDown(60)));
  expect(toasts()).toEqual(texts);
  expect(hooks().rating.myRating).toBeUndefined();
  expect(events('give_rating')).toHaveLength(1);
});
