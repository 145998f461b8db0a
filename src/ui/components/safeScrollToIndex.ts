import type { RefObject } from 'react';

type ScrollParams = {
  index: number;
  animated?: boolean | null;
  viewOffset?: number;
  viewPosition?: number;
};

type GuardedScroll = {
  listRef: RefObject<{ scrollToIndex: (params: ScrollParams) => void } | null>;
  params: ScrollParams;
  dataLength: number;
};

/** Lists throw when told to scroll to a row that they don't have; this then does nothing. */
export function safeScrollToIndex({ listRef, params, dataLength }: GuardedScroll): void {
  if (params.index >= 0 && params.index < dataLength) listRef.current?.scrollToIndex(params);
}
