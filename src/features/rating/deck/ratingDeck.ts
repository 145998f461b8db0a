import type { RatingCards } from '@/core/api/records/match';
import type { QuestionRecord } from '@/core/api/records/question';
import { convertCardToRatingItem } from '@/core/match/convertCardToRatingItem';
import type { RatingItem } from '@/core/match/convertCardToRatingItem';

export type DeckEntry =
  { type: 'rating'; data: RatingItem } | { type: 'prompt'; data: QuestionRecord };

export type RatingDeck = {
  /** The first one is on the screen. */
  waiting: readonly DeckEntry[];
  /** Rated, and still sliding off the screen. */
  leaving: readonly DeckEntry[];
  /** The profiles that were rated since the last batch came. */
  rated: readonly number[];
};

export const emptyDeck: RatingDeck = { waiting: [], leaving: [], rated: [] };

export const toRatingEntries = (
  cards: RatingCards['cards'],
  nightAndDayQnaAnswer?: string,
): DeckEntry[] =>
  cards.map((card) => ({
    type: 'rating',
    data: convertCardToRatingItem({ card, nightAndDayQnaAnswer }),
  }));

function shuffleArrayWithFixedFirstElement<Item>(
  items: readonly Item[],
  random = Math.random,
): Item[] {
  const others = items.slice(1).map((item) => ({ item, place: random() }));
  others.sort((one, other) => one.place - other.place);
  return [...items.slice(0, 1), ...others.map(({ item }) => item)];
}

/** The server's cards with the questions somewhere between them, but never first. */
export function mixBatch(
  { cards }: RatingCards,
  questions: readonly QuestionRecord[] | undefined,
): DeckEntry[] {
  const entries = toRatingEntries(cards);
  if (!questions) return entries;
  return shuffleArrayWithFixedFirstElement([
    ...entries,
    ...questions.map((data): DeckEntry => ({ type: 'prompt', data })),
  ]);
}

const profilesOf = (entries: readonly DeckEntry[]): number[] =>
  entries.flatMap((entry) => (entry.type === 'rating' ? entry.data.profileId : []));

const without = (entries: readonly DeckEntry[], profiles: readonly number[]) =>
  entries.filter((entry) => entry.type === 'prompt' || !profiles.includes(entry.data.profileId));

/**
 * The server offers people until they are rated: who waits already isn't added again, nor who was rated
 * while the server put the batch together.
 */
export const addBatch = (deck: RatingDeck, entries: readonly DeckEntry[]): RatingDeck => ({
  ...deck,
  waiting: [...deck.waiting, ...without(entries, [...profilesOf(deck.waiting), ...deck.rated])],
  rated: [],
});

/** Puts entries right behind the one on the screen. */
export function insertNext(deck: RatingDeck, entries: readonly DeckEntry[]): RatingDeck {
  const [first, ...others] = deck.waiting;
  const behind = without(others, profilesOf(entries));
  return { ...deck, waiting: [...(first ? [first] : []), ...entries, ...behind] };
}

/** The card on the screen makes room for the next one, and its copy begins to leave. */
export const takeFirst = ({ waiting, leaving, rated }: RatingDeck): RatingDeck => {
  const first = waiting.slice(0, 1);
  return {
    waiting: waiting.slice(1),
    leaving: [...leaving, ...first],
    rated: [...rated, ...profilesOf(first)],
  };
};

/** The server has refused the rating, and may offer the person again. */
export const forgetRating = (deck: RatingDeck, profileId: number): RatingDeck => ({
  ...deck,
  rated: deck.rated.filter((id) => id !== profileId),
});

export const dropLeft = (deck: RatingDeck): RatingDeck => ({
  ...deck,
  leaving: deck.leaving.slice(1),
});

const editFirst = (deck: RatingDeck, edit: (item: RatingItem) => RatingItem): RatingDeck => {
  const [first, ...others] = deck.waiting;
  if (first?.type !== 'rating') return deck;
  return { ...deck, waiting: [{ ...first, data: edit(first.data) }, ...others] };
};

export const turnPage = (deck: RatingDeck, delta: number): RatingDeck =>
  editFirst(deck, (item) => {
    const currentIndex = item.currentIndex + delta;
    return item.ratingCardItems[currentIndex] ? { ...item, currentIndex } : item;
  });

export const toggleSyncTag = (deck: RatingDeck): RatingDeck =>
  editFirst(deck, (item) => ({ ...item, isExpandedSyncTag: !item.isExpandedSyncTag }));

export type PromptAnswerToggle = { answerId: number; value: boolean };

/** Shows an answer on the present page whole. */
export const togglePromptAnswer = (
  deck: RatingDeck,
  { answerId, value }: PromptAnswerToggle,
): RatingDeck =>
  editFirst(deck, (item) => ({
    ...item,
    ratingCardItems: item.ratingCardItems.map((page, index) => {
      const { prompt } = page;
      if (index !== item.currentIndex || prompt?.type !== 'prompt') return page;
      if (item.promptAnswers[prompt.promptIndex]?.answerId !== answerId) return page;
      return { ...page, prompt: { ...prompt, isOpenPromptAnswer: value } };
    }),
  }));
