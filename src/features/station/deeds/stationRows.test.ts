import { waitFor } from '@testing-library/react-native';

import { userEvent } from '@/core/analytics';
import { initI18n } from '@/core/i18n';
import { useLikeSheets } from '@/people/deeds/useLikeSheets';

import type { createTestServer } from '../../../../backend/testServer';
import { connectionOf, viewProfile } from '../../../../backend/world/relations';
import { day, minute, serverTime } from '../../../../backend/world/time';
import { createTestStation } from '../__tests__/createTestStation';
import { useProfileViewMoreList } from '../lists/useProfileViewMoreList';
import { useReceiveLikeList } from '../lists/useReceiveLikeList';
import { useReceiveLikeMoreList } from '../lists/useReceiveLikeMoreList';
import { useReceiveRatingList } from '../lists/useReceiveRatingList';
import { isReceivedLikeExpired, logPassReceiveLike } from './receivedLike';
import { useAcceptFromRow } from './useAcceptFromRow';
import { useLikeFromRow } from './useLikeFromRow';
import { useRemoveFromList } from './useRemoveFromList';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));

const log = jest.spyOn(userEvent, 'log').mockReturnValue();
const events = (name: string) =>
  log.mock.calls.filter(([logged]) => logged === name).map(([, properties]) => properties);

beforeAll(() => initI18n('ko'));
beforeEach(() => log.mockClear());

type TestServer = ReturnType<typeof createTestServer>;

const temporaryError = '일시적인 오류가 발생했어요';

async function openLikes(phone = '010-0000-1001', server?: TestServer) {
  const useRows = () => ({
    likes: useReceiveLikeList(),
    accept: useAcceptFromRow({}),
    pass: useRemoveFromList('pass-received-like', logPassReceiveLike),
  });
  const station = await createTestStation(phone, useRows, server);
  await waitFor(() => expect(station.hooks().likes.items.length).toBeGreaterThan(2));
  const [first, second] = station.hooks().likes.items;
  if (!first || !second) throw new Error('Too few likes');
  const ids = () => station.hooks().likes.items.map(({ profileId }) => profileId);
  return { ...station, first, second, ids, all: ids() };
}

test('a spark goes from one user to the other, who accepts it', async () => {
  const man = await createTestStation('010-0000-1001', useLikeSheets);
  const { server, person: sender } = man;
  const receiver = server.world.people.find(({ phone }) => phone === '+821000002001');
  if (!receiver) throw new Error('She has no account');
  man.willPress({
    sheet: 'spark',
    action: 'send-special-like',
    value: { message: '커피 좋아하세요?' },
  });
  await man.settle(() =>
    man.hooks().sendSpecialLike({ targetProfileId: receiver.profileId, path: 'etc', tags: null }),
  );

  const woman = await openLikes('010-0000-2001', server);
  expect(woman.first).toMatchObject({
    profileId: sender.profileId,
    hasReceivedSpecialLike: true,
    specialLikeMessage: '커피 좋아하세요?',
  });
  await woman.settle(() => woman.hooks().accept(woman.first));
  expect(connectionOf(server.world, sender, receiver)).toBeDefined();
  await woman.settle(() => woman.hooks().likes.refetch());
  expect(woman.ids()).not.toContain(sender.profileId);
});

test('an accepted like leaves the list and is counted', async () => {
  const { hooks, settle, first, ids, all, countUnread } = await openLikes();
  await settle(() => hooks().accept(first));
  expect(ids()).toEqual(all.slice(1));
  expect(countUnread).toHaveBeenCalledTimes(1);
  // The first is a spark.
  expect(events('accept_like')).toMatchObject([
    { source: 'received_like', is_special: true, is_special_message: true },
  ]);
});

test('a passed like stays away, and comes back when the server refuses', async () => {
  const { server, hooks, settle, second, ids, all, toasts } = await openLikes();
  server.controls.faults = [{ path: '/api/mirvo/relation/v1/station', status: 500 }];
  await settle(() => hooks().pass(second));
  expect(ids()).toEqual(all);
  expect(toasts()).toEqual([temporaryError]);
  expect(events('pass_receive_like')).toHaveLength(0);

  server.controls.faults = [];
  const others = all.filter((id) => id !== second.profileId);
  await settle(() => hooks().pass(second));
  expect(ids()).toEqual(others);
  await settle(() => hooks().likes.refetch());
  expect(ids()).not.toContain(second.profileId);
  expect(events('pass_receive_like')).toHaveLength(1);
  // Another device was quicker.
  await settle(() => hooks().pass(second));
  expect(toasts()).toEqual([temporaryError]);
});

test('a like that has expired on the screen is not sent', async () => {
  const { hooks, settle, first, ids, all, calls, toasts } = await openLikes();
  const createdAt = serverTime(Date.now() - 8 * day).replace('T', ' ');
  const likes = first.originData.likes?.map((like) => ({ ...like, createdAt }));
  await settle(() => hooks().accept({ ...first, originData: { ...first.originData, likes } }));
  expect(toasts()).toEqual(['기한이 지나 수락할 수 없어요']);
  expect(ids()).toEqual(all);
  expect(calls.filter((call) => call.startsWith('POST') && call.endsWith('/accept'))).toEqual([]);
});

test.each([
  [7 * day + minute, true],
  [7 * day - minute, false],
])('a like of %d ms ago has expired: %s', (age, isExpired) => {
  const createdAt = serverTime(Date.now() - age).replace('T', ' ');
  expect(isReceivedLikeExpired(createdAt)).toBe(isExpired);
});

test('a row leaves the ups once its person has been liked, not before', async () => {
  const { server, hooks, settle, willPress, toasts } = await createTestStation(
    '010-0000-1001',
    () => ({ ups: useReceiveRatingList(), like: useLikeFromRow({ source: 'received_up' }) }),
  );
  await waitFor(() => expect(hooks().ups.items.length).toBeGreaterThan(1));
  const [first] = hooks().ups.items;
  if (!first) throw new Error('Nobody');
  const ids = () => hooks().ups.items.map(({ profileId }) => profileId);

  await settle(() => hooks().like(first));
  expect(ids()).toContain(first.profileId);
  expect(toasts()).toEqual([]);

  willPress(
    { sheet: 'like', action: 'special-like' },
    { sheet: 'spark', action: 'send-special-like', value: { message: '' } },
  );
  await settle(() => hooks().like(first));
  expect(ids()).not.toContain(first.profileId);
  expect(
    server.world.likes.find(({ targetUserId }) => targetUserId === first.originData.user.id),
  ).toMatchObject({ category: 'special_like', path: 'received_up' });
  expect(events('send_like')).toMatchObject([{ source: 'received_up', is_special: true }]);
});

test('a full list goes on where the server says, and begins anew when pulled', async () => {
  const { hooks, settle, calls } = await createTestStation('010-0000-1001', useReceiveLikeMoreList);
  await waitFor(() => expect(hooks().items).toHaveLength(10));
  await settle(() => hooks().query.fetchNextPage());
  expect(hooks().items.length).toBeGreaterThan(10);
  expect(hooks().query.hasNextPage).toBe(false);
  await settle(() => hooks().refresh());
  expect(hooks().items).toHaveLength(10);
  expect(
    calls.filter((call) => call.includes('receive-like')).map((call) => call.split('/more')[1]),
  ).toEqual(['', '?likePageNumber=2&specialLikePageNumber=2', '']);
});

test('the visitors are asked for behind the last one, until nobody comes', async () => {
  const { server, person, hooks, settle, calls } = await createTestStation(
    '010-0000-1001',
    useProfileViewMoreList,
  );
  await waitFor(() => expect(hooks().query.isPending).toBe(false));
  const visitors = server.world.people
    .filter(
      ({ gender, market, userState }) =>
        gender === 'F' && market === 'KR' && userState === 'active',
    )
    .slice(-40);
  for (const visitor of visitors) viewProfile(server.world, visitor, person, 'nearby');
  await settle(() => hooks().refresh());
  const last = hooks().items.at(-1)?.profile.id;
  await settle(() => hooks().query.fetchNextPage());
  expect(calls.at(-1)).toMatch(new RegExp(`profile-view\\?lastId=${last}$`));
  while (hooks().query.hasNextPage) await settle(() => hooks().query.fetchNextPage());
  await settle(() => hooks().query.fetchNextPage());
  const count = calls.length;
  await settle(() => hooks().query.fetchNextPage());
  expect(calls).toHaveLength(count);
});
