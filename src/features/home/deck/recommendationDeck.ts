import type { RecommendationDeck, RecommendationOrderItem } from '@/core/api/records/match';

const WAITING = 'waiting_for_recommendation_error';

/** The server still puts the cards together; asking again a little later helps. */
export class RecommendationError extends Error {
  override readonly name = 'RecommendationError';
  readonly type = WAITING;
}

export const isWaitingForRecommendation = (error: unknown): boolean =>
  error instanceof RecommendationError;

/** A batch that exists has a date or decks, even when all its cards are gone. */
export const isInitializingRecommendationCard = ({
  recommendationDeckList,
  recommendationDate,
}: RecommendationDeck): boolean => !recommendationDeckList?.length && !recommendationDate;

export const finishedDeck: RecommendationDeck = {
  orderItem: [],
  recommendationDeckList: [],
  recommendationDate: null,
  irregularStatus: [],
};

const isCard = ({ type }: RecommendationOrderItem) => type === 'recommendation_card';

/** The people of a deck in the server's order, each card once. */
export function filterDuplicatedRecommendationCard(
  items: readonly RecommendationOrderItem[],
): RecommendationOrderItem[] {
  const seen = new Set<number>();
  return items.filter((item) => {
    if (!isCard(item) || seen.has(item.data.id)) return false;
    seen.add(item.data.id);
    return true;
  });
}

export const countCards = ({ orderItem }: RecommendationDeck): number =>
  orderItem.filter(isCard).length;
