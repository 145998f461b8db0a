import { useScrollToTop } from 'expo-router';
import { useRef, type ReactElement } from 'react';
import type { FlatList } from 'react-native';

import type { useCommunityPages } from '@/features/community/core/useCommunityPages';
import { BasicFlatList } from '@/ui/components/BasicFlatList';
import { Divider } from '@/ui/components/Divider';
import { useRefreshControl } from '@/ui/hooks/useRefreshControl';

import { CommunityMyPageEmptyView } from './CommunityMyPageEmptyView';

type MyPageListProps<Item> = {
  list: ReturnType<typeof useCommunityPages<Item>>;
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
  /** Also said while the first page loads, and when it can't be loaded. */
  emptyTitle: string;
};

/** One of the tabs below the user's name. */
export function MyPageList<Item>({
  list,
  keyExtractor,
  renderItem,
  emptyTitle,
}: MyPageListProps<Item>) {
  const view = useRef<FlatList<Item>>(null);
  useScrollToTop(view);
  const { isRefreshing, handleRefresh } = useRefreshControl({ onRefetch: list.handleRefetch });
  return (
    <BasicFlatList
      ref={view}
      data={list.data}
      keyExtractor={keyExtractor}
      renderItem={({ item }) => renderItem(item)}
      ItemSeparatorComponent={Separator}
      emptyComponent={<CommunityMyPageEmptyView title={emptyTitle} />}
      hasNextPage={list.hasNextPage}
      isFetchingNextPage={list.isFetchingNextPage}
      onFetchNextPage={() => void list.handleFetchNextPage()}
      isRefreshing={isRefreshing}
      // The rows stay as they are when the server doesn't answer.
      onRefresh={() => void handleRefresh().catch(() => undefined)}
      showsVerticalScrollIndicator
      contentContainerStyle={{ paddingBottom: 100 }}
    />
  );
}

const Separator = () => <Divider margin={16} />;
