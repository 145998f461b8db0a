import { useEffect, useLayoutEffect, useRef, useState, type RefObject } from 'react';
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
  const awaitsPosts = useRef(false);
  const latest = useRef({ headerHeight, isLoading });
  useLayoutEffect(() => {
    latest.current = { headerHeight, isLoading };
  });

  const scroll = () => {
    awaitsPosts.current = latest.current.isLoading;
    list.current?.scrollToOffset({ offset: latest.current.headerHeight, animated: true });
  };

  // New posts change the list's height, and a scroll that is under way may end there.
  useEffect(() => {
    if (isLoading || !awaitsPosts.current) return;
    awaitsPosts.current = false;
    list.current?.scrollToOffset({ offset: headerHeight, animated: true });
  }, [list, isLoading, headerHeight]);

  return {
    measureHeader: setHeaderHeight,
    measureList: onSeenLayout(({ height }) => setListHeight(height)),
    /** With few posts the header could not leave the screen, and would stop halfway. */
    leastContentHeight: headerHeight + listHeight,
    scrollToPosts: () => void setTimeout(scroll, DELAY_MS),
    /** For the list, when the user moves it. */
    stopAwaitingPosts: () => void (awaitsPosts.current = false),
  };
}
