import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import type { PropsWithChildren } from 'react';

import { ApiError, DataSourceContext } from '@/core/api';
import type { ApiClient } from '@/core/api';
import type { RecommendationDeck } from '@/core/api/records/match';
import { sleep } from '@/core/sleep';

import { getRemainHour } from './getRemainHour';
import { useMatchRecommendationData } from './useMatchRecommendationData';

beforeAll(() => notifyManager.setScheduler(queueMicrotask));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const item = (index: number, id = index, type = 'recommendation_card') =>
  ({ index, type, data: { id, profileId: 100 + index } }) as RecommendationDeck['orderItem'][0];

const waiting: RecommendationDeck = {
  orderItem: [],
  recommendationDeckList: [],
  recommendationDate: null,
};
const ready: RecommendationDeck = {
  orderItem: [item(0), item(1, 0), item(2, 2, 'notice'), item(3)],
  recommendationDate: '2026-03-10T02:30:00',
};
const refusal = (type: string) =>
  new ApiError(
    Object.assign(new AxiosError('refused'), {
      response: { status: 400, data: { status_code: 400, content: { type, description: '' } } },
    }),
  );

/** The server gives these answers one after the other, and then the last one forever. */
async function openDeck(...answers: (RecommendationDeck | Error)[]) {
  const getMatchCards = jest.fn(async () => {
    await sleep(150);
    const answer = answers.length > 1 ? answers.shift() : answers[0];
    if (answer instanceof Error) throw answer;
    return { data: answer };
  });
  const apiClient = {
    match: { getMatchCards },
    recommendation: { getIrregularThemeMenu: async () => ({ data: [] }) },
  } as unknown as ApiClient;
  const cache = new QueryClient({ defaultOptions: { queries: { networkMode: 'always' } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={cache}>
      <DataSourceContext value={{ apiClient }}>{children}</DataSourceContext>
    </QueryClientProvider>
  );
  const { result, unmount } = renderHook(() => useMatchRecommendationData({ enabled: true }), {
    wrapper,
  });
  const countBeforeAnswer = result.current.getCachedRecommendationCardCount();
  /** In steps, since the screen draws what happens in between. */
  const pass = async (ms: number) => {
    for (let passed = 0; passed < ms; passed += 100)
      await act(() => jest.advanceTimersByTimeAsync(100));
  };
  await pass(200);
  return { result, unmount, getMatchCards, pass, countBeforeAnswer };
}

test('a new deck is asked for twice more while the server puts it together', async () => {
  const { result, getMatchCards, pass } = await openDeck(waiting);
  expect(result.current).toMatchObject({ isWaitingError: true, isError: false });
  await pass(4900);
  expect(getMatchCards).toHaveBeenCalledTimes(1);
  await pass(200);
  expect(getMatchCards).toHaveBeenCalledTimes(2);
  await pass(60_000);
  expect(getMatchCards).toHaveBeenCalledTimes(3);
  expect(result.current.isWaitingError).toBe(true);
});

test('nobody waits any more once the deck is there, or the screen is gone', async () => {
  const deck = await openDeck(waiting, ready);
  await deck.pass(60_000);
  expect(deck.getMatchCards).toHaveBeenCalledTimes(2);
  expect(deck.result.current).toMatchObject({ isWaitingError: false, isLoading: false });

  const left = await openDeck(waiting);
  left.unmount();
  await left.pass(60_000);
  expect(left.getMatchCards).toHaveBeenCalledTimes(1);
});

test('cards show once, other entries never', async () => {
  const { result, countBeforeAnswer } = await openDeck(ready);
  const shown = () => result.current.recommendationCardList.map(({ index }) => index);
  expect(countBeforeAnswer).toBeUndefined();
  expect(shown()).toEqual([0, 3]);
  expect(result.current.getCachedRecommendationCardCount()).toBe(3);
});

test('a used-up deck is an empty one, any other refusal is tried six times', async () => {
  const usedUp = await openDeck(refusal('already_done_error'));
  expect(usedUp.result.current).toMatchObject({ isError: false, recommendationCardList: [] });
  expect(usedUp.result.current.getCachedRecommendationCardCount()).toBe(0);

  const broken = await openDeck(refusal('internal_error'));
  expect(broken.result.current).toMatchObject({ isError: false, isLoading: true });
  await broken.pass(60_000);
  expect(broken.getMatchCards).toHaveBeenCalledTimes(6);
  expect(broken.result.current.isError).toBe(true);
});

test.each([
  ['02:29', 1],
  ['02:30', 8],
  ['00:29', 3],
  ['00:31', 2],
  ['12:45', 1],
  ['13:30', 13],
  ['23:59', 3],
])('at %s UTC the next cards are %i hours away', (time, hours) => {
  jest.setSystemTime(new Date(`2026-03-10T${time}:00Z`));
  expect(getRemainHour()).toBe(hours);
});
