export type Rect = { x: number; y: number; width: number; height: number };

export const SIDE_MARGIN = 16;

/** Centres a bubble over its anchor, as far as the window's sides allow. */
export function bubbleLeft(anchor: Rect, bubbleWidth: number, windowWidth: number): number {
  const centred = anchor.x + anchor.width / 2 - bubbleWidth / 2;
  return Math.max(SIDE_MARGIN, Math.min(centred, windowWidth - SIDE_MARGIN - bubbleWidth));
}
