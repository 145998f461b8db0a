import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

import { sleep } from '@/core/sleep';

export type DelayedScroll = {
  scrollToIndex: (options: { index: number; delay: number }) => Promise<void>;
  scrollToEnd: (options: { delay: number }) => Promise<void>;
};

/** Scrolls a list once it has drawn what has just changed. */
export const useDelayedScroll = <Item>(list: RefObject<FlatList<Item> | null>): DelayedScroll => ({
  scrollToIndex: async ({ index, delay }) => {
    await sleep(delay);
    list.current?.scrollToIndex({ index, animated: true });
  },
  scrollToEnd: async ({ delay }) => {
    await sleep(delay);
    list.current?.scrollToEnd({ animated: true });
  },
});
