import type { TextStyle } from 'react-native';

import { MirvoColor } from './colors';

/** Close around the letters: a wider shadow of thin strokes fades to nothing. */
const SHADOW = 4;

/**
 * Keeps white letters readable on any photo, also on light clothes, where a card's shade alone is too
 * faint. The shadow needs room of its own, as a text hides what lies outside it.
 */
export const photoText: TextStyle = {
  textShadowColor: MirvoColor.PureBlack,
  textShadowRadius: SHADOW,
  // The room comes on top of the width that the letters may take.
  boxSizing: 'content-box',
  padding: SHADOW,
  margin: -SHADOW,
};
