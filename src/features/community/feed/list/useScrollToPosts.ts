import { useEffect, useRef, useState, type RefObject } from 'react';
import type { FlatList } from 'react-native';

import { onSeenLayout } from '@/platform/seenLayout';

/** The chip has changed its look by then. */
const DELAY_MS = 200;

/** Brings the posts right below the filter, which sticks to the top, after the filter has changed. */
export function useScrollToPosts(
  list: RefObject<Pick<FlatList, 'scrollToOffset'> | null>,
  isLoading: boolean,
) {
  const [headerHeight, setHeaderHeight] = useState(0);
  const [listHeight, setListHeight] = useState(0);
  const isWanted = useRef(false);

  const scroll = () => list.current?.scrollToOffset({ offset: headerHeight, animated: true });

  // New posts change the list's height, and a scroll that is under way may end there.
  useEffect(() => {
    if (isLoading || !isWanted.current) return;
    isWanted.current = false;
    list.current?.scrollToOffset({ offset: headerHeight, animated: true });
  }, [list, isLoading, headerHeight]);

  return {
    measureHeader: setHeaderHeight,
    measureList: onSeenLayout(({ height }) => setListHeight(height)),
    /** With few posts the header could not leave the screen, and would stop halfway. */
    leastContentHeight: headerHeight + listHeight,
    scrollToPosts: () => {
      isWanted.current = true;
      setTimeout(scroll, DELAY_MS);
    },
  };
}
