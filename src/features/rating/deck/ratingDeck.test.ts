import type { RatingCard } from '@/core/api/records/match';
import type { QuestionRecord } from '@/core/api/records/question';

import {
  addBatch,
  dropLeft,
  emptyDeck,
  forgetRating,
  insertNext,
  mixBatch,
  takeFirst,
  togglePromptAnswer,
  toRatingEntries,
  turnPage,
} from './ratingDeck';
import type { DeckEntry, RatingDeck } from './ratingDeck';

const answers = [{ answerId: 7 }, { answerId: 8 }];

const cardOf = (profileId: number) =>
  ({
    profileId,
    profile: {
      profile: {
        images: [{ path: 'a' }, { path: 'b' }],
        property: { promptAnswers: answers },
      },
    },
  }) as unknown as RatingCard;

const people = (...ids: number[]) => toRatingEntries(ids.map(cardOf));
const namesOf = (entries: readonly DeckEntry[]) =>
  entries.map(({ type, data }) => (type === 'rating' ? data.profileId : 'question'));
const deckOf = (...ids: number[]) => addBatch(emptyDeck, people(...ids));

const firstOf = ({ waiting: [first] }: RatingDeck) => {
  if (first?.type !== 'rating') throw new Error('No card');
  return first.data;
};

test('a question never comes first', () => {
  const question = { id: 1 } as QuestionRecord;
  const cards = [1, 2, 3].map(cardOf);
  for (let time = 0; time < 20; time += 1) {
    const [first, ...others] = namesOf(mixBatch({ cards }, [question]));
    expect(first).toBe(1);
    expect(others).toHaveLength(3);
    expect(others).toEqual(expect.arrayContaining(['question', 2, 3]));
  }
  expect(namesOf(mixBatch({ cards }, undefined))).toEqual([1, 2, 3]);
});

test('new people go behind those who wait, and nobody waits twice', () => {
  const deck = deckOf(1, 2, 3);
  expect(namesOf(addBatch(deck, people(3, 4, 1)).waiting)).toEqual([1, 2, 3, 4]);
  expect(namesOf(insertNext(deck, people(9, 3)).waiting)).toEqual([1, 9, 3, 2]);
});

test('who was rated while the server chose new people does not come back with them', () => {
  const rated = takeFirst(deckOf(1, 2));
  const filled = addBatch(rated, people(1, 3));
  expect(namesOf(filled.waiting)).toEqual([2, 3]);
  // From now on the server knows better.
  expect(namesOf(addBatch(filled, people(1)).waiting)).toEqual([2, 3, 1]);
  const refused = forgetRating(rated, 1);
  expect(namesOf(addBatch(refused, people(1, 3)).waiting)).toEqual([2, 1, 3]);
});

test('a rated card leaves in its own time', () => {
  const rated = takeFirst(deckOf(1, 2));
  expect([rated.waiting, rated.leaving].map(namesOf)).toEqual([[2], [1]]);
  const left = dropLeft(rated);
  expect([left.waiting, left.leaving].map(namesOf)).toEqual([[2], []]);
  // A deck that was emptied meanwhile loses nothing of what has come since.
  expect(dropLeft(deckOf(5))).toEqual(deckOf(5));
  expect(takeFirst(emptyDeck)).toEqual(emptyDeck);
});

test('pages turn between the first and the last', () => {
  const deck = deckOf(1);
  expect(turnPage(deck, -1)).toEqual(deck);
  const last = turnPage(deck, 1);
  expect(firstOf(last).currentIndex).toBe(1);
  expect(turnPage(last, 1)).toEqual(last);
});

test('an answer opens on its own page only', () => {
  const second = turnPage(deckOf(1), 1);
  const openOnes = (deck: RatingDeck) =>
    firstOf(deck).ratingCardItems.map(
      ({ prompt }) => prompt?.type === 'prompt' && prompt.isOpenPromptAnswer,
    );
  expect(openOnes(togglePromptAnswer(second, { answerId: 8, value: true }))).toEqual([false, true]);
  expect(openOnes(togglePromptAnswer(second, { answerId: 7, value: true }))).toEqual([
    false,
    false,
  ]);
});
