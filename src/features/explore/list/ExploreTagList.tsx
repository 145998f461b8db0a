import { useScrollToTop } from 'expo-router';
import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import type { FlatList, StyleProp, ViewStyle } from 'react-native';

import { BasicFlatList } from '@/ui/components/BasicFlatList';
import type { ListQuery } from '@/ui/components/queryState';
import { FailedQueryView } from '@/ui/components/QueryView';

import { ExploreTagListItem, type ListedTag, type PressTag } from './ExploreTagListItem';
import { EXPLORE_TAG_LIST_ITEM_HEIGHT } from './exploreTagListSizes';
import { ExploreTagListSkeleton } from './ExploreTagListSkeleton';

type Movement = { animated?: boolean };

export type ExploreTagListHandle = {
  scrollToTop: (movement?: Movement) => void;
  scrollToIndex: (place: Movement & { index: number }) => void;
  scrollToOffset: (place?: Movement & { offset?: number }) => void;
};

type ExploreTagListProps = {
  ref?: Ref<ExploreTagListHandle>;
  query: ListQuery;
  data: readonly ListedTag[];
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Without it an empty list counts as a fault. */
  emptyComponent?: ReactNode;
  onPressItem?: PressTag;
  onRefresh?: () => Promise<unknown>;
  onScrollPositionChange?: (offset: number) => void;
};

export function ExploreTagList({
  ref,
  emptyComponent,
  onPressItem,
  onScrollPositionChange,
  ...listProps
}: ExploreTagListProps) {
  const list = useRef<FlatList<ListedTag>>(null);
  useScrollToTop(list);
  useImperativeHandle(ref, () => ({
    scrollToTop: ({ animated = false } = {}) =>
      list.current?.scrollToOffset({ offset: 0, animated }),
    scrollToIndex: ({ index, animated = false }) =>
      list.current?.scrollToIndex({ index, animated }),
    scrollToOffset: ({ offset = 0, animated = false } = {}) =>
      list.current?.scrollToOffset({ offset, animated }),
  }));

  return (
    <BasicFlatList
      ref={list}
      {...listProps}
      keyExtractor={({ tagId }) => String(tagId)}
      renderItem={({ item, index }) => (
        <ExploreTagListItem item={item} index={index} onPressItem={onPressItem} />
      )}
      itemHeight={EXPLORE_TAG_LIST_ITEM_HEIGHT}
      skeletonComponent={<ExploreTagListSkeleton />}
      emptyComponent={emptyComponent ?? <FailedQueryView query={listProps.query} />}
      windowSize={11}
      onEndReachedThreshold={2}
      showsVerticalScrollIndicator
      keyboardShouldPersistTaps="handled"
      onScroll={({ nativeEvent }) => onScrollPositionChange?.(nativeEvent.contentOffset.y)}
    />
  );
}
