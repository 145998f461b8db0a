import { waitFor } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import { createTestStation } from '@/features/station/__tests__/createTestStation';

import { createTestServer } from '../../../../backend/testServer';
import { useExploreTagRankList } from './useExploreTagRankList';

jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));

beforeAll(() => initI18n('ko'));

const timers = [
  'setTimeout',
  'clearTimeout',
  'setInterval',
  'clearInterval',
  'setImmediate',
  'clearImmediate',
  'queueMicrotask',
  'nextTick',
  'performance',
] as const;
const at = (day: number, hour: number, minute = 0) =>
  jest.setSystemTime(new Date(2026, 4, day, hour, minute));

beforeEach(() => jest.useFakeTimers({ doNotFake: [...timers] }));
afterEach(() => jest.useRealTimers());

async function open() {
  at(1, 14);
  const serverTime = Date.now();
  const station = await createTestStation(
    '010-0000-1001',
    () => useExploreTagRankList({}),
    createTestServer({ now: () => serverTime }),
  );
  await waitFor(() => expect(station.hooks().data).toHaveLength(40));
  return station;
}

test("a tag's news is seen until three in the morning", async () => {
  const { hooks, settle } = await open();
  const tag = hooks().data.find(({ newCount }) => newCount > 0);
  if (!tag) throw new Error('Nothing is new');
  const newCount = () => hooks().data.find(({ tagId }) => tagId === tag.tagId)?.newCount;
  const refetch = () => settle(() => hooks().handleRefetch());

  await settle(() => hooks().markTagAsRead(tag));
  await waitFor(() => expect(newCount()).toBe(0));
  at(2, 2, 59);
  await refetch();
  expect(newCount()).toBe(0);
  at(2, 3);
  await refetch();
  await waitFor(() => expect(newCount()).toBe(tag.newCount));

  // Later on the same day nothing is forgotten.
  await settle(() => hooks().markTagAsRead(tag));
  at(2, 23);
  await refetch();
  await waitFor(() => expect(newCount()).toBe(0));
});

test('pages follow one another by rank', async () => {
  const { hooks, settle, calls } = await open();
  await settle(() => hooks().query.fetchNextPage());
  await waitFor(() => expect(hooks().data.length).toBeGreaterThan(40));
  const ranks = hooks().data.map(({ rank }) => rank);
  expect(ranks).toEqual(ranks.map((_rank, place) => place + 1));
  const pages = calls.filter((call) => call.includes('/tag/v1/rank'));
  expect(pages[0]).not.toContain('lastRank');
  expect(pages[1]).toContain('lastRank=40');
});
