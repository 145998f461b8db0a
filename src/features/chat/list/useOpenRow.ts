import { useFocusEffect } from 'expo-router';
import { useCallback, useRef } from 'react';
import type { SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

/** At most one row stands open, and none once the screen has lost the focus. */
export function useOpenRow() {
  const rows = useRef(new Map<string, SwipeableMethods>());
  const openUrl = useRef<string>(undefined);
  const isSwiping = useRef(false);

  const closeRow = () => {
    if (openUrl.current !== undefined) rows.current.get(openUrl.current)?.close();
  };
  useFocusEffect(useCallback(() => closeRow, []));

  return {
    keepRow: (url: string) => (row: SwipeableMethods | null) => {
      if (row) rows.current.set(url, row);
      else rows.current.delete(url);
    },
    beginTouch: () => {
      isSwiping.current = false;
    },
    swipeRow: () => {
      isSwiping.current = true;
    },
    /** A mouse that lets go after a swipe clicks as well; a key begins no touch. */
    isPress: (event: object) => 'key' in event || !isSwiping.current,
    openRow: (url: string) => {
      if (openUrl.current !== url) closeRow();
      openUrl.current = url;
    },
  };
}
