import { act, waitFor } from '@testing-library/react-native';

import { initI18n } from '@/core/i18n';
import type { RatingItem } from '@/core/match/convertCardToRatingItem';
import { useMyProfile } from '@/core/session';
import type { MyProfileRecord } from '@/core/api/records/profile';
import { createTestStation } from '@/features/station/__tests__/createTestStation';

import { createTestServer } from '../../../backend/testServer';
import { rate } from '../../../backend/world/relations';
import type { SlideHandle } from './frame/SlideRatingCardContainer';
import { useRatingController } from './useRatingController';

jest.mock('@/core/sleep', () => ({ sleep: async () => undefined }));
jest.mock('@/platform/billing', () => jest.requireActual('@/features/store/__tests__/testBilling'));
jest.mock('expo-image', () => ({ Image: { prefetch: async () => true } }));

beforeAll(() => initI18n('ko'));

const slide = {
  moveCard: jest.fn<void, Parameters<SlideHandle['moveCard']>>(),
  resetPosition: jest.fn(),
  fadeOverlay: jest.fn(),
};
const overlay = { startAnimation: jest.fn() };

const random = jest.spyOn(Math, 'random');
beforeEach(() => {
  jest.clearAllMocks();
  // The question stays behind the cards.
  random.mockReturnValue(0.5);
});

async function openDeck(phone: string) {
  const server = createTestServer({ now: Date.now });
  // A card of somebody who has rated the user leaves in another way.
  for (const { id } of server.world.ratings.all()) server.world.ratings.remove(id);
  const useDeck = () => {
    const { data } = useMyProfile();
    return useRatingController({
      my: data?.data.profile as MyProfileRecord,
      slide: { current: slide },
      overlay: { current: overlay },
    });
  };
  const station = await createTestStation(phone, useDeck, server);
  const { hooks, person, calls } = station;
  await waitFor(() => expect(hooks().cards.ratingCardsLength).toBeGreaterThan(5));
  const first = () => hooks().cards.firstRatingCard;
  return {
    ...station,
    first,
    async rateNext(context: 'up' | 'down', score?: number): Promise<RatingItem> {
      const entry = first();
      if (entry?.type !== 'rating') throw new Error('Nobody to rate');
      await act(async () => hooks().handleRating(entry.data, context, score));
      return entry.data;
    },
    ratingOf: ({ userId }: RatingItem) =>
      server.world.ratings.find(
        (rating) => rating.userId === person.id && rating.targetUserId === userId,
      ),
    deckCalls: () => calls.filter((call) => call.includes('/card/rating')).length,
  };
}

const endSlide = () => {
  act(() => slide.moveCard.mock.lastCall?.[0].callbackEndAnimation?.());
};

test('the next card is there before the server has answered', async () => {
  const { hooks, server, first, toasts, ratingOf, rateNext } = await openDeck('010-0000-1001');
  server.controls.faults = [{ path: '/api/mirvo/relation/v1/rating', status: 500, times: 1 }];
  const rated = await rateNext('up');
  expect(first()?.data).not.toBe(rated);
  expect(hooks()).toMatchObject({ isAnimating: true });
  expect(slide.moveCard).toHaveBeenLastCalledWith(expect.objectContaining({ direction: 'right' }));
  // It doesn't come back, but the user learns of it.
  await waitFor(() => expect(toasts()).toEqual(['일시적인 오류가 발생했어요']));
  expect(ratingOf(rated)).toBeUndefined();
  endSlide();
  expect(hooks()).toMatchObject({ isAnimating: false });

  const second = await rateNext('down');
  expect(slide.moveCard).toHaveBeenLastCalledWith(expect.objectContaining({ direction: 'left' }));
  await waitFor(() => expect(ratingOf(second)).toMatchObject({ type: 'down' }));
});

test("a woman's deck is filled up while there are still cards", async () => {
  const { hooks, ratingOf, rateNext, deckCalls } = await openDeck('080-0000-2001');
  while (hooks().cards.ratingCardsLength > 5) {
    await rateNext('down', 40);
    endSlide();
  }
  expect(deckCalls()).toBe(1);
  const rated = await rateNext('up', 80);
  endSlide();
  await waitFor(() => expect(hooks().cards.ratingCardsLength).toBeGreaterThan(5));
  expect(ratingOf(rated)).toMatchObject({ type: 'up', score: 80 });
  expect(deckCalls()).toBe(2);
});

test('an answer brings somebody who gave the same one', async () => {
  let place = 1;
  // The question comes second.
  random.mockImplementation(() => (place *= 0.9));
  const { hooks, first, rateNext, calls } = await openDeck('010-0000-1001');
  await rateNext('down');
  endSlide();
  const entry = first();
  if (entry?.type !== 'prompt') throw new Error('No question');
  const { id: questionId, questionType, answer, priority } = entry.data;
  const answerParams = { questionId, questionType, answer: answer[0] ?? '', priority };
  await act(() => hooks().handleSubmitAnswer({ answerValue: 0, answerParams }));
  expect(calls.filter((call) => call.endsWith('/answer/v1/rating'))).toHaveLength(1);
  expect(first()).toMatchObject({ data: { nightAndDayQnaAnswer: answer[0] } });
  expect(hooks()).toMatchObject({ isAnimating: true, selectedAnswer: 0 });
});

test('after a mutual high rating the card leaves when the celebration is over', async () => {
  const { hooks, server, person, first, rateNext } = await openDeck('010-0000-1001');
  const entry = first();
  const other = server.world.people.find(
    ({ id }) => entry?.type === 'rating' && id === entry.data.userId,
  );
  if (!other) throw new Error('Nobody to rate');
  rate(server.world, other, person, { type: 'up', isQaCard: false });
  await act(() => hooks().cards.resetRatingCards());
  await rateNext('up');
  expect(overlay.startAnimation).toHaveBeenCalledTimes(1);
  expect(slide.moveCard).not.toHaveBeenCalled();
  act(() => hooks().handleMoveRatingCard({ direction: 'right' }));
  expect(slide.moveCard).toHaveBeenCalledTimes(1);
});
