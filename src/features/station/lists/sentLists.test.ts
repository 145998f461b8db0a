import { waitFor } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';

import type { Person } from '../../../../backend/world/people';
import { connectionOf, hasLiked, rate } from '../../../../backend/world/relations';
import type { World } from '../../../../backend/world/world';
import { createTestStation } from '../__tests__/createTestStation';
import { useSparkFromRow } from '../deeds/useLikeFromRow';
import { useRemoveFromList } from '../deeds/useRemoveFromList';
import { useSendLikeList } from './useSendLikeList';
import { useSendRatingList } from './useSendRatingList';
import { useSendRatingMoreList } from './useSendRatingMoreList';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));

beforeAll(() => initI18n('ko'));

const useSent = () => ({
  ups: useSendRatingList(),
  likes: useSendLikeList(),
  removeUp: useRemoveFromList('delete-sent-up'),
  sendSpark: useSparkFromRow(),
});

/** So many people and nobody else have his high ratings. */
function rateAnew(world: World, person: Person, count: number) {
  const { people, ratings } = world;
  ratings.filter(({ userId }) => userId === person.id).forEach(({ id }) => ratings.remove(id));
  people
    .filter(
      (other) =>
        other.market === person.market &&
        other.gender !== person.gender &&
        other.userState === 'active' &&
        !connectionOf(world, person, other) &&
        !hasLiked(world, person, other),
    )
    .slice(-count)
    .forEach((other) => rate(world, person, other, { type: 'up', isQaCard: false }));
}

async function open() {
  const station = await createTestStation('010-0000-1001', useSent);
  await waitFor(() => expect(station.hooks().likes.items.length).toBeGreaterThan(1));
  await waitFor(() => expect(station.hooks().ups.query.isPending).toBe(false));
  return station;
}

/** The full list, with so many people. */
async function openAllUps(count: number) {
  const station = await createTestStation('010-0000-1001', () => ({
    ups: useSendRatingMoreList(),
    remove: useRemoveFromList('delete-sent-up'),
  }));
  const { hooks, settle, server, person } = station;
  rateAnew(server.world, person, count);
  await settle(() => hooks().ups.refresh());
  const [first] = hooks().ups.items;
  if (!first) throw new Error('Nobody was rated up');
  return { ...station, first };
}

test('people taken off the list count until it is asked for anew', async () => {
  const { hooks, settle, server, person } = await open();
  rateAnew(server.world, person, 10);
  await settle(() => hooks().ups.refetch());
  const [first] = hooks().ups.items;
  if (!first) throw new Error('Nobody was rated up');

  await settle(() => hooks().removeUp(first));
  expect(hooks().ups).toMatchObject({ maxCount: 10, items: { length: 9 } });
  await settle(() => hooks().ups.refetch());
  expect(hooks().ups.maxCount).toBe(9);
});

test('a like that was sent becomes a spark where it stands', async () => {
  const { hooks, settle, willPress, calls, toasts } = await open();
  const [first, second] = hooks().likes.items;
  if (!first || !second) throw new Error('Too few likes');
  const states = () => hooks().likes.items.map(({ subRelation }) => subRelation);

  await settle(() => hooks().sendSpark(first));
  expect(states()).toEqual(['send_like', 'send_like']);
  const confirm = {
    sheet: 'spark',
    action: 'send-special-like',
    value: { message: '' },
  } as const;
  const listCalls = () => calls.filter((call) => call.includes('/station/send-like')).length;
  const before = listCalls();
  willPress(confirm, confirm);
  await settle(() => hooks().sendSpark(first));
  expect(states()).toEqual(['send_special_like', 'send_like']);
  expect(listCalls()).toBe(before);
  // Another device was quicker: the row shows it all the same.
  await settle(() => hooks().sendSpark(first));
  expect(states()).toEqual(['send_special_like', 'send_like']);
  expect(toasts()).toEqual(['스파크 신청이 완료 되었어요', '상대에게 스파크 신청할 수 없어요']);
});

test('the next page of a full list leaves out nobody after some were taken off', async () => {
  const { hooks, settle } = await openAllUps(25);
  const readToEnd = async () => {
    while (hooks().ups.query.hasNextPage) await settle(() => hooks().ups.query.fetchNextPage());
    return hooks().ups.items.map(({ profileId }) => profileId);
  };
  expect(hooks().ups.query.hasNextPage).toBe(true);
  const everybody = await readToEnd();
  await settle(() => hooks().ups.refresh());
  for (const item of hooks().ups.items.slice(0, 4)) await settle(() => hooks().remove(item));
  expect(await readToEnd()).toEqual(everybody.slice(4));
});

test('the next page leaves out nobody while a removal is on its way', async () => {
  const { hooks, settle, server, first: leaving } = await openAllUps(15);

  // The server carries it out between the first page, which is asked for anew, and the second.
  const path = '/api/mirvo/relation';
  server.controls.faults = [
    { method: 'DELETE', path, delayMs: 100 },
    { method: 'GET', path, times: 1 },
    { method: 'GET', path, delayMs: 200, times: 1 },
  ];
  await settle(() => Promise.all([hooks().remove(leaving), hooks().ups.query.fetchNextPage()]));
  expect(hooks().ups.items).toHaveLength(14);
});

test('whoever is taken off a full list while it is pulled down stays away', async () => {
  const { hooks, settle, server, first: leaving } = await openAllUps(5);
  const isListed = () => hooks().ups.items.some(({ profileId }) => profileId === leaving.profileId);

  // The list comes before the server has heard of the removal.
  server.controls.faults = [{ method: 'DELETE', path: '/api/mirvo/relation', delayMs: 300 }];
  let removal = Promise.resolve();
  await settle(async () => {
    removal = hooks().remove(leaving);
    await hooks().ups.refresh();
  });
  expect(isListed()).toBe(false);
  await settle(() => removal);
  expect(isListed()).toBe(false);
});
