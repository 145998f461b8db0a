import type { LostAnswer } from './lostAnswer';
import type { ApiBody } from './records/common';

/** Profile ids of those whom the list has shown already. */
export type Known = { known: readonly number[] };

/**
 * For a paid call that adds people to their list. Whoever presses again may have seen the list in between:
 * those who were new at the first press are the ones that were paid for.
 */
export const addsCards = <Card>(
  loadList: () => Promise<ApiBody<{ cards: Card[] }>>,
  isKnown: (card: Card) => boolean,
): LostAnswer<ApiBody<{ cards: Card[] }>> => ({
  lostAnswer: 'paid',
  lookUp: async () => {
    const { data } = await loadList();
    const added = data.cards.filter((card) => !isKnown(card));
    return added.length > 0 ? { data: { cards: added } } : undefined;
  },
  looksForNew: true,
});
