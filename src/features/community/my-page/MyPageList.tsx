import { useScrollToTop } from 'expo-router';
import { useRef, type ReactElement } from 'react';
import type { FlatList } from 'react-native';

import type { useCommunityPages } from '@/features/community/core/useCommunityPages';
import { BasicFlatList } from '@/ui/components/BasicFlatList';
import { Divider } from '@/ui/components/Divider';

import { CommunityMyPageEmptyView } from './CommunityMyPageEmptyView';

type MyPageListProps<Item> = {
  list: ReturnType<typeof useCommunityPages<Item>>;
  keyExtractor: (item: Item) => string;
  renderItem: (item: Item) => ReactElement;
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
  return (
    <BasicFlatList
      ref={view}
      query={list.query}
      data={list.data}
      keyExtractor={keyExtractor}
      renderItem={({ item }) => renderItem(item)}
      ItemSeparatorComponent={Separator}
      emptyComponent={<CommunityMyPageEmptyView title={emptyTitle} />}
      onRefresh={list.handleRefetch}
      showsVerticalScrollIndicator
      contentContainerStyle={{ paddingBottom: 100 }}
    />
  );
}

const Separator = () => <Divider margin={16} />;
