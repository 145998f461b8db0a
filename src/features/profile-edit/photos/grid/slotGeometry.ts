import { GALLERY_ASPECT_RATIO } from '@/core/photo';

const SIDE_MARGIN = 16;
export const SLOT_GAP = 8;
export const INFO_TOOLTIP_WIDTH = 178;
const COLUMNS = 3;

/** Leaves room for the library below, where a window is wider than it is high. */
const LARGEST_SHARE = 0.55;

type Size = { width: number; height: number };

/** Three photos in a row, two rows. */
export function getSlotGeometry(window: Size) {
  const widthInRow = (window.width - 2 * SIDE_MARGIN - 2 * SLOT_GAP) / COLUMNS;
  const largestHeight = (window.height * LARGEST_SHARE - SLOT_GAP) / 2;
  const slotWidth = Math.min(widthInRow, largestHeight * GALLERY_ASPECT_RATIO);
  const slotHeight = slotWidth / GALLERY_ASPECT_RATIO;
  return {
    slotWidth,
    slotHeight,
    blockWidth: COLUMNS * slotWidth + 2 * SLOT_GAP,
    blockHeight: 2 * slotHeight + SLOT_GAP,
  };
}

/** Where the hint about new photos stands, and from which side its arrow points to the slot. */
export function getInfoTooltipPlace(
  position: number,
  { slotWidth, slotHeight }: Pick<ReturnType<typeof getSlotGeometry>, 'slotWidth' | 'slotHeight'>,
) {
  const column = position % COLUMNS;
  const top = position < COLUMNS ? 34 : slotHeight + 38;
  if (column === 0) return { top, left: 12, position: 'top-left' } as const;
  const left = slotWidth * column - slotWidth / 2 + SLOT_GAP * column;
  const rightEdge = COLUMNS * slotWidth + 2 * SLOT_GAP + SIDE_MARGIN / 2;
  return {
    top,
    left: Math.min(left, rightEdge - INFO_TOOLTIP_WIDTH),
    position: 'top-middle',
  } as const;
}
