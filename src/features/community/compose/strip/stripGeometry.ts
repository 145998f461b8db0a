export const ITEM_WIDTH = 80;
/** From one photo's left edge to the next one's. */
export const ITEM_TOTAL_WIDTH = 88;
export const HORIZONTAL_PADDING = 12;
const AUTO_SCROLL_EDGE = 60;
const AUTO_SCROLL_MOVE_THRESHOLD = 0.5;

export const SPRING_CONFIG = { damping: 20, stiffness: 200, mass: 0.5 };

export const getRowWidth = (count: number): number => {
  'worklet';
  return (count - 1) * ITEM_TOTAL_WIDTH + ITEM_WIDTH;
};

type Drag = {
  /** The dragged photo's place in the list; -1 while none is. */
  index: number;
  /** How far the finger has moved it along the row, scrolling included. */
  distance: number;
};

/** Where a photo makes room for the dragged one, which has come halfway to it. */
export function getTargetSlot(slot: number, { index, distance }: Drag): number {
  'worklet';
  if (index < 0) return slot;
  const draggedSlot = index + distance / ITEM_TOTAL_WIDTH;
  if (index < slot && draggedSlot >= slot - 0.5) return slot - 1;
  if (index > slot && draggedSlot <= slot + 0.5) return slot + 1;
  return slot;
}

/** The place into which the photo falls when it is let go. */
export function getDropIndex({ index, distance }: Drag, count: number): number {
  'worklet';
  const slot = Math.round((index * ITEM_TOTAL_WIDTH + distance) / ITEM_TOTAL_WIDTH);
  return Math.min(Math.max(slot, 0), count - 1);
}

export function moveItem<Item>(list: readonly Item[], from: number, to: number): Item[] {
  'worklet';
  const rest = list.filter((_, index) => index !== from);
  return [...rest.slice(0, to), ...list.slice(from, from + 1), ...rest.slice(to)];
}

export type ScrollDirection = -1 | 0 | 1;

type DragFrame = {
  direction: ScrollDirection;
  /** The dragged photo's left edge within what is visible of the strip. */
  itemLeft: number;
  /** How far the finger has moved since the frame before. */
  moved: number;
  viewportWidth: number;
  offset: number;
  maxOffset: number;
};

/** The strip scrolls while a photo is held at its edge, from the moment it moves towards that edge. */
export function getScrollDirection(frame: DragFrame): ScrollDirection {
  'worklet';
  const { direction, itemLeft, moved, viewportWidth, offset, maxOffset } = frame;
  const isAtRight = itemLeft + ITEM_WIDTH > viewportWidth - AUTO_SCROLL_EDGE && offset < maxOffset;
  const isAtLeft = itemLeft < AUTO_SCROLL_EDGE && offset > 0;
  const movesRight = moved > AUTO_SCROLL_MOVE_THRESHOLD;
  const movesLeft = moved < -AUTO_SCROLL_MOVE_THRESHOLD;
  if (direction === 1) return !isAtRight || movesLeft ? 0 : 1;
  if (direction === -1) return !isAtLeft || movesRight ? 0 : -1;
  if (isAtRight && movesRight) return 1;
  return isAtLeft && movesLeft ? -1 : 0;
}
