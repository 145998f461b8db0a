type ScrollPosition = {
  offset: number;
  viewHeight: number;
  contentHeight: number;
  /** Where each section begins; undefined until it has been measured. */
  tops: readonly (number | undefined)[];
};

const END_TOLERANCE = 8;

/** The section that the middle of the view shows; at the very end it is the last one, however short. */
export function findActiveSection({
  offset,
  viewHeight,
  contentHeight,
  tops,
}: ScrollPosition): number {
  if (offset + viewHeight >= contentHeight - END_TOLERANCE) return tops.length - 1;
  const middle = offset + viewHeight / 2;
  const next = tops.findIndex((top) => top === undefined || top > middle);
  return next < 0 ? tops.length - 1 : Math.max(0, next - 1);
}
