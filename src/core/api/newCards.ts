import type { ApiBody } from './records/common';

/** Profile ids of those whom the list has shown already. */
export type Known = { known: readonly number[] };

/** What a paid call for more people has added to their list, if anybody. */
export function newCards<Card>(
  cards: Card[],
  isKnown: (card: Card) => boolean,
): ApiBody<{ cards: Card[] }> | undefined {
  const added = cards.filter((card) => !isKnown(card));
  return added.length > 0 ? { data: { cards: added } } : undefined;
}
