import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

type Heights = { shown?: number; whole?: number };

/**
 * Tells whether a text with a limited number of lines leaves something out, by the height of an unseen
 * copy without the limit. Nothing before both have been laid out.
 */
export function useIsTextCut({ isOpen = false } = {}) {
  const [heights, setHeights] = useState<Heights>({});

  const measure =
    (text: keyof Heights) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      const { height } = nativeEvent.layout;
      // A covered screen measures nothing, and once opened the text says nothing about its limit. Until
      // then it is measured anew whenever it changes, as when its typeface comes late.
      if (height > 0 && !isOpen) setHeights((known) => ({ ...known, [text]: height }));
    };

  const { shown, whole } = heights;
  return {
    isCut: shown === undefined || whole === undefined ? undefined : whole > shown + 1,
    onLayoutShown: measure('shown'),
    onLayoutWhole: measure('whole'),
  };
}
