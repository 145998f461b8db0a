import { waitFor } from '@testing-library/react-native';

import { userEvent } from '@/core/analytics';
import { createQueryKey } from '@/core/api';
import { initI18n } from '@/core/i18n';
import { createTestStation } from '@/features/station/__tests__/createTestStation';

import { sendLike as likeOnServer } from '../../../../backend/world/relations';
import { useMatchRecommendationAction } from './useMatchRecommendationAction';
import { useMatchRecommendationData } from './useMatchRecommendationData';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));
const log = jest.spyOn(userEvent, 'log').mockReturnValue();

beforeAll(() => initI18n('ko'));
beforeEach(() => log.mockClear());

/** The deck of a man, whose rows leave at once. */
async function openDeck() {
  const station = await createTestStation('010-0000-1001', () => ({
    data: useMatchRecommendationData({ enabled: true }),
    action: useMatchRecommendationAction(),
  }));
  const { hooks, settle, server, person, cache } = station;
  const cards = () => hooks().data.recommendationCardList;
  await waitFor(() => expect(cards()).toHaveLength(10));

  const left: string[] = [];
  cards().forEach(({ data }, row) =>
    hooks().action.holdRow(data.profileId)({
      triggerRemove: ({ direction, onRemoveComplete }) => {
        left.push(`${row} ${direction}`);
        onRemoveComplete?.();
      },
      restore: () => undefined,
    }),
  );
  const itemAt = (index: number) => {
    const item = cards()[index];
    if (!item) throw new Error(`There is no card ${index}`);
    return item;
  };
  return {
    ...station,
    cards,
    itemAt,
    cardAt: (index: number) => itemAt(index).data,
    left,
    pass: (index: number) => settle(() => hooks().action.passCard(itemAt(index))),
    like: (index: number) => settle(() => hooks().action.likeCard(itemAt(index))),
    isPassed: (targetUserId: number) =>
      server.world.passes.find(
        (pass) => pass.userId === person.id && pass.targetUserId === targetUserId,
      ) !== undefined,
    isSentListStale: () =>
      cache.getQueryState(createQueryKey('StationSendLike'))?.isInvalidated ?? false,
    sentEvents: () => log.mock.calls.filter(([name]) => name === 'send_like'),
  };
}

const press = { sheet: 'like', action: 'send-like' } as const;

test('a passed card leaves to the left, also when the server does not hear of it', async () => {
  const { cards, cardAt, left, pass, isPassed, server, toasts } = await openDeck();
  const first = cardAt(0);
  await pass(0);
  expect(isPassed(first.userId)).toBe(true);

  server.controls.faults = [{ path: '/api/mirvo/match/v1/card/pass', status: 500 }];
  const second = cardAt(0);
  await pass(0);
  expect(isPassed(second.userId)).toBe(false);
  expect(left).toEqual(['0 left', '1 left']);
  expect(cards()).toHaveLength(8);
  expect(toasts()).toEqual(['일시적인 오류가 발생했어요']);
});

test('a deck that is loaded before the pass arrives does not bring the card back', async () => {
  const { hooks, cards, cardAt, itemAt, settle, server } = await openDeck();
  const { profileId } = cardAt(0);
  server.controls.faults = [{ path: '/api/mirvo/match/v1/card/pass', delayMs: 300 }];
  await settle(async () => {
    const passing = hooks().action.passCard(itemAt(0));
    await hooks().data.recommendationRefetch();
    await passing;
  });
  expect(cards()).toHaveLength(9);
  expect(cards().some(({ data }) => data.profileId === profileId)).toBe(false);
});

test('a liked card leaves to the right, and the station learns of it', async () => {
  const { cache, willPress, cardAt, cards, left, like, isSentListStale, ...deck } =
    await openDeck();
  cache.setQueryData(createQueryKey('StationSendLike'), { data: [] });
  const { userId, profileId } = cardAt(2);
  // Somebody who had asked first would be a friend at once.
  const { likes } = deck.server.world;
  for (const { id } of likes.filter((each) => each.userId === userId)) likes.remove(id);
  willPress(press);
  await like(2);
  expect(left).toEqual(['2 right']);
  expect(cards().some(({ data }) => data.profileId === profileId)).toBe(false);
  expect(isSentListStale()).toBe(true);
  expect(deck.sentEvents()).toMatchObject([
    ['send_like', { source: 'main_page', is_special: false, target_user_id: String(userId) }, {}],
  ]);
});

test.each([
  ['the user closes the sheet', [], undefined, []],
  ['the server fails', [press], 500, ['일시적인 오류가 발생했어요']],
])('a card stays when %s', async (_, answers, status, said) => {
  const { server, willPress, cards, left, like, toasts, sentEvents } = await openDeck();
  if (status) server.controls.faults = [{ path: '/api/mirvo/relation/v1/like', status }];
  willPress(...answers);
  await like(0);
  expect(left).toEqual([]);
  expect(cards()).toHaveLength(10);
  expect(toasts()).toEqual(said);
  expect(sentEvents()).toEqual([]);
});

test('who was liked on another device leaves too, without a second event', async () => {
  const { server, person, willPress, cardAt, left, like, toasts, sentEvents } = await openDeck();
  const other = server.world.people.get(cardAt(0).userId);
  if (!other) throw new Error('The card shows nobody');
  likeOnServer(server.world, person, other, { category: 'like', path: 'rating', tags: [] });
  willPress(press);
  await like(0);
  expect(left).toEqual(['0 right']);
  expect(toasts()).toEqual(['상대에게 친구 신청할 수 없어요']);
  expect(sentEvents()).toEqual([]);
});
