import { useImperativeHandle, useRef, type Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

import { useUserScroll } from '@/platform/user-scroll';

import { safeScrollToIndex } from './safeScrollToIndex';

type ScrollParams = Parameters<FlatList['scrollToIndex']>[0];

const RETRY_MS = 300;

/** The rows of this many screen heights are drawn: the visible ones, and those just above and below. */
const WINDOW_SIZE = 5;

export type SafeFlatListProps<Item> = FlatListProps<Item> & {
  ref?: Ref<FlatList<Item> | null>;
  /** The user moves the list. One that is given this also gives up its way to a row then. */
  onUserScroll?: () => void;
};

const scrollSafely = <Item,>(list: FlatList<Item> | null, params: ScrollParams) =>
  safeScrollToIndex({
    listRef: { current: list },
    params,
    dataLength: list?.props.data?.length ?? 0,
  });

/** The list's own handle, except that it refuses to scroll to a row that isn't there. */
const guarded = <Item,>(list: FlatList<Item>, scrollToIndex: (params: ScrollParams) => void) =>
  new Proxy(list, {
    get(target, name) {
      if (name === 'scrollToIndex') return scrollToIndex;
      const member: unknown = Reflect.get(target, name, target);
      return typeof member === 'function' ? (member.bind(target) as unknown) : member;
    },
  });

/** The app's one list: it draws the rows near the screen, and by index reaches all the others too. */
export function SafeFlatList<Item>({ ref, onUserScroll, ...props }: SafeFlatListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  const asked = useRef<ScrollParams>(undefined);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  useImperativeHandle<FlatList<Item> | null, FlatList<Item> | null>(
    ref,
    () =>
      list.current &&
      guarded(list.current, (params) => {
        asked.current = params;
        scrollSafely(list.current, params);
      }),
    [],
  );

  /** A row is measured only once it has come near the screen, so the list first goes about there. */
  const approach = ({ index, averageItemLength }: { index: number; averageItemLength: number }) => {
    list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
    clearTimeout(retry.current);
    retry.current = setTimeout(
      () => scrollSafely(list.current, { ...asked.current, index, animated: true }),
      RETRY_MS,
    );
  };

  const userScrollEvents = useUserScroll(() => {
    if (!onUserScroll) return;
    clearTimeout(retry.current);
    onUserScroll();
  });

  return (
    <FlatList
      windowSize={WINDOW_SIZE}
      onScrollToIndexFailed={approach}
      {...(onUserScroll && userScrollEvents)}
      {...props}
      ref={list}
    />
  );
}
