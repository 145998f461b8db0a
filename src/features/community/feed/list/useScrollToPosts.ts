import { useEffect, useRef, type RefObject } from 'react';
import type { FlatList } from 'react-native';

/** The chip has changed its look by then. */
const DELAY_MS = 200;

/** Brings the posts right below the filter, which sticks to the top, after the filter has changed. */
export function useScrollToPosts(
  list: RefObject<Pick<FlatList, 'scrollToOffset'> | null>,
  isLoading: boolean,
) {
  const headerHeight = useRef(0);
  const isWanted = useRef(false);

  const scroll = () =>
    list.current?.scrollToOffset({ offset: headerHeight.current, animated: true });

  // New posts change the list's height, and a scroll that is under way may end there.
  useEffect(() => {
    if (isLoading || !isWanted.current) return;
    isWanted.current = false;
    list.current?.scrollToOffset({ offset: headerHeight.current, animated: true });
  }, [list, isLoading]);

  return {
    measureHeader: (height: number) => {
      headerHeight.current = height;
    },
    scrollToPosts: () => {
      isWanted.current = true;
      setTimeout(scroll, DELAY_MS);
    },
  };
}
