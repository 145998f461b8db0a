import { Size } from '@/ui/tokens/sizes';

const TAG_HEIGHT = 180;
const STAR_SELECTOR_HEIGHT = 104;

type Header = {
  /** The device's own inset. */
  top: number;
  hasStarSelector: boolean;
};

/** `triggerPoint` is how far the tag scrolls until only the bar over it is left. */
export function getHeaderGeometry({ top, hasStarSelector }: Header) {
  const baseHeight = TAG_HEIGHT + top;
  const listHeaderHeight = baseHeight + (hasStarSelector ? STAR_SELECTOR_HEIGHT : 0);
  return {
    baseHeight,
    listHeaderHeight,
    triggerPoint: listHeaderHeight - (Size.Navigation.HeaderHeight + top),
  };
}
