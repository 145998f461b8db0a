/** In a window of 375 points, for which the sizes are made. */
const FULL_CARD_WIDTH = 166;
const SMALLEST = 10;

/** Two facts have to fit beside each other into half the window's width. */
export function getDynamicFontSize(
  [first = '', second = '']: readonly string[],
  cardWidth = FULL_CARD_WIDTH,
): number {
  const length = first.length + second.length;
  if (length > 15) return SMALLEST;
  const size = length > 13 ? 12 : 13;
  return cardWidth < FULL_CARD_WIDTH ? size - 1.5 : size;
}
