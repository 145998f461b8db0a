import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useRef } from 'react';

import type { Gender } from '@/core/api/records/common';

import { useRatingRandomQuestionQuery } from '../useRatingRandomQuestionQuery';
import {
  addBatch,
  dropLeft,
  emptyDeck,
  forgetRating,
  insertNext,
  mixBatch,
  takeFirst,
  togglePromptAnswer,
  toggleSyncTag,
  toRatingEntries,
  turnPage,
} from './ratingDeck';
import type { DeckEntry, PromptAnswerToggle } from './ratingDeck';
import { useRatingDeck } from './useRatingDeck';

/** Keeps the loading view up for long enough to be seen. */
const LOADING_MS = { man: 1500, woman: 300 };

/** Cards that one answer to a question brings. */
const MATCHES = { man: 1, woman: 3 };

/** So many cards have their photos loaded ahead. */
const AHEAD = 3;

/** Every photo once; one that could not be loaded is tried again with the deck's next change. */
function usePhotosAhead(waiting: readonly DeckEntry[]) {
  const loaded = useRef(new Set<string>());

  useEffect(() => {
    const photos = waiting
      .slice(0, AHEAD)
      .flatMap((entry) => (entry.type === 'rating' ? entry.data.profileImageUrls : []));
    for (const photo of photos) {
      if (!photo || loaded.current.has(photo)) continue;
      loaded.current.add(photo);
      const forget = () => void loaded.current.delete(photo);
      Image.prefetch(photo).then((isLoaded) => isLoaded || forget(), forget);
    }
  }, [waiting]);

  return { forgetPhotos: () => loaded.current.clear() };
}

/**
 * The deck of people to rate. What the server sends goes behind the cards that still wait. Only the
 * server knows whether a man has cards left in his round, so he is asked for as well while it lasts.
 */
export function useRatingCards(gender: Gender) {
  const user = gender === 'M' ? 'man' : 'woman';
  const { data, dataUpdatedAt, isLoading, isFetching, isError, error, refetch, getRating } =
    useRatingRandomQuestionQuery({
      isMan: user === 'man',
      ratingDelay: LOADING_MS[user],
    });
  const [deck, setDeck] = useRatingDeck();
  const { forgetPhotos } = usePhotosAhead(deck.waiting);

  const addedAt = useRef(0);
  const addAnswer = useEffectEvent(() => {
    // A load that was broken off leaves the last answer behind.
    if (!data || addedAt.current === dataUpdatedAt) return;
    addedAt.current = dataUpdatedAt;
    const entries = mixBatch(data.ratingData.data, data.promptData?.data);
    setDeck((latest) => addBatch(latest, entries));
  });
  const isAnswered = !isFetching && !isError;
  useEffect(() => {
    if (isAnswered) addAnswer();
  }, [isAnswered, dataUpdatedAt]);

  const refetchRatingCards = async (): Promise<void> => void (await refetch());

  const resetRatingCards = (): Promise<void> => {
    forgetPhotos();
    setDeck(() => emptyDeck);
    return refetchRatingCards();
  };

  /** Brings people who gave the same answer to the next places. */
  const insertNightAndDayQnaRatingCard = async (qa: { questionId: number; answer: string }) => {
    const body = await getRating({ qa: { ...qa, limit: MATCHES[user] } });
    const entries = toRatingEntries(body.data.cards, qa.answer);
    setDeck((latest) => insertNext(latest, entries));
    return body;
  };

  return {
    firstRatingCard: deck.waiting.at(0),
    /** Until a card slides away it lies ready under itself. */
    firstSlideRatingCard: deck.leaving.at(0) ?? deck.waiting.at(0),
    ratingCardsLength: deck.waiting.length,
    isRatingLoading: isLoading,
    isRatingFetching: isFetching,
    ratingError: error,
    refetchRatingCards,
    resetRatingCards,
    insertNightAndDayQnaRatingCard,
    popRatingCards: () => setDeck(takeFirst),
    forgetRating: (profileId: number) => setDeck((latest) => forgetRating(latest, profileId)),
    popSlideRatingCards: () => setDeck(dropLeft),
    increaseIndex: (delta: number) => setDeck((latest) => turnPage(latest, delta)),
    togglePromptAnswer: (answer: PromptAnswerToggle) =>
      setDeck((latest) => togglePromptAnswer(latest, answer)),
    toggleSyncTag: () => setDeck(toggleSyncTag),
  };
}
