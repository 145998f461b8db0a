import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/**
 * For `onLayout`: tells how large a view is, as long as there is something to see of it. A screen that
 * another one covers measures nothing in browsers, and what depends on the size would start anew.
 */
export const onSeenLayout =
  (tell: (layout: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent): void => {
    if (layout.width > 0 || layout.height > 0) tell(layout);
  };
