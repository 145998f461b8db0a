import { Dimensions } from 'react-native';

import { USER_PROFILE_IMAGE_ASPECT_RATIO } from './personCardSizes';

/** What the bars above and below leave of the window's height. */
const BARS = 120;
/** As on the largest phones. It leaves room for the buttons, also once a low window is turned upright. */
const LEAST_CARD_WIDTH = 416;

/**
 * What stays free beside people's cards. Photos are upright, so a browser's wide window would show less
 * than one of them: there the cards are as wide as a whole one allows. A window too low for that scrolls.
 */
export function getSideSpace(least: number): number {
  const { width, height } = Dimensions.get('window');
  const widest = Math.max(LEAST_CARD_WIDTH, (height - BARS) * USER_PROFILE_IMAGE_ASPECT_RATIO);
  return Math.max(least, (width - widest) / 2);
}
