import { createDoubleTapWatch } from './createDoubleTapWatch';

const follows = createDoubleTapWatch();

/** Browsers count the taps themselves, so that keys and scripts press as often as they like. */
export const isSecondTap: typeof follows = (press) =>
  follows(press) && Number((press?.nativeEvent as unknown as MouseEvent).detail) > 1;
