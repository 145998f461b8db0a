import type { StationItem } from '../../lists/stationItem';

/** A card of the pile, the oldest first. */
type SwapCard = {
  id: number;
  item: StationItem;
  /** The screen opened with it: it needs no entrance. */
  isInitial: boolean;
  isExiting: boolean;
};

const isSameCard = (one: StationItem, other: StationItem) =>
  one.profileId === other.profileId &&
  one.subRelation === other.subRelation &&
  one.mbti === other.mbti;

export const startStack = (item: StationItem): SwapCard[] => [
  { id: 0, item, isInitial: true, isExiting: false },
];

/** The pile itself when it shows the item already, or else one on which the item takes the place of the others. */
export function swapTo(stack: SwapCard[], item: StationItem): SwapCard[] {
  const last = stack.at(-1);
  // A card on its way out doesn't count: it comes back when the server refuses what was done with it.
  if (last && !last.isExiting && isSameCard(last.item, item)) return stack;
  return [
    ...stack.map((card) => ({ ...card, isExiting: true })),
    { id: (last?.id ?? 0) + 1, item, isInitial: false, isExiting: false },
  ];
}

export const dropExited = (stack: SwapCard[], profileId: number): SwapCard[] =>
  stack.filter(({ item, isExiting }) => !isExiting || item.profileId !== profileId);
