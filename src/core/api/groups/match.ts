/*
 * Loads the cards for rating and matching, and records a pass on a card. Both rating calls read
 * the same address, and `getRatingMan` adds limits worked out from the country. A prompt answer
 * joins either request only once `answered` finds it complete.
 */
import { cardsCore, deckCore } from '../answerCores';
import type { HttpCalls } from '../HttpCalls';
import { repeatable } from '../lostAnswer';
import { getCardLimits } from '../manRating';
import type { ApiBody, EmptyRecord, Market } from '../records/common';
import type { PassRequest, RatingCards, RecommendationDeck, TagCardPage } from '../records/match';

/** The answer to a prompt card; the next cards are people who gave the same one. */
type PromptCardAnswer = { questionId?: number; answer?: string; limit: number };

/**
 * An id of 0 counts as given, an empty answer doesn't. Unless both are there the result is
 * undefined, which adds nothing to the query, even when spread into other params.
 */
const answered = (qa?: PromptCardAnswer) =>
  qa?.questionId !== undefined && qa.answer ? { qa } : undefined;

const path = '/api/mirvo/match/v1';

export const getMatchData = (client: HttpCalls) => ({
  getRatingFemale: ({ qa }: { qa?: PromptCardAnswer }) =>
    client.get<ApiBody<RatingCards>>(`${path}/card/rating`, {
      core: cardsCore,
      params: answered(qa),
    }),
  // The limits travel as JSON text because they go into the query; `postRatingMan` puts the same
  // limits into its body as they are.
  getRatingMan: ({ country, qa }: { country: Market; qa?: PromptCardAnswer }) =>
    client.get<ApiBody<RatingCards>>(`${path}/card/rating`, {
      core: cardsCore,
      params: { cardLimits: JSON.stringify(getCardLimits(country)), ...answered(qa) },
    }),

  getMatchCards: () => client.get<ApiBody<RecommendationDeck>>(`${path}/cards`, { core: deckCore }),
  postMatchCardPass: ({ targetServiceName = 'mirvo', ...card }: PassRequest) =>
    client.post<ApiBody<EmptyRecord>>(
      `${path}/card/pass`,
      { ...card, targetServiceName },
      repeatable,
    ),

  getMatchTagCards: ({ tagId, ...params }: { tagId: number; limit: number; cursor?: string }) =>
    client.get<ApiBody<TagCardPage>>(`${path}/card/tag/${tagId}`, { core: cardsCore, params }),
});
