import { useEffect, useEffectEvent, type ReactElement, type ReactNode, type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type FlatList } from 'react-native';

import { useRefreshControl } from '@/ui/hooks/useRefreshControl';
import { MirvoColor } from '@/ui/tokens/colors';

import { ActivitySpinner } from './ActivitySpinner';
import { FailedQueryView, LoadingQueryView } from './QueryView';
import { loadNextPage, type ListQuery } from './queryState';
import { RefreshControl } from './RefreshControl';
import { SafeFlatList, type SafeFlatListProps } from './SafeFlatList';
import { StatusView } from './StatusView';

type BasicFlatListProps<Item> = Omit<
  SafeFlatListProps<Item>,
  | 'data'
  | 'ListHeaderComponent'
  | 'ListFooterComponent'
  | 'ListEmptyComponent'
  | 'refreshing'
  | 'refreshControl'
  | 'onRefresh'
  | 'onEndReached'
> & {
  ref?: Ref<FlatList<Item>>;
  /** Where the rows come from. It tells what to show in their place, and behind the last of them. */
  query: ListQuery;
  data: readonly Item[];
  /** Says that there are no rows. */
  emptyComponent: ReactNode;
  /** In place of a spinner while the first rows load. */
  skeletonComponent?: ReactNode;
  headerComponent?: ReactElement;
  /** Given where all rows are equally high: the list then jumps to any of them without measuring. */
  itemHeight?: number;
  /** The user has pulled the list down. When it fails, the rows stay as they are. */
  onRefresh?: () => Promise<unknown>;
};

/** What follows the last row: the next page on its way, or the offer to try it again. */
export function NextPageFooter({
  query,
}: {
  query: Pick<ListQuery, 'isFetchingNextPage' | 'isFetchNextPageError' | 'fetchNextPage'>;
}) {
  const { t } = useTranslation();
  if (query.isFetchingNextPage) return <ActivitySpinner style={styles.spinner} />;
  if (!query.isFetchNextPageError) return null;
  return (
    <StatusView variant="inline" gap={8} containerStyle={styles.failure}>
      <StatusView.Description text={t('잠시 후 다시 시도해주세요.t')} size={14} lineHeight={20} />
      <StatusView.Button label={t('다시 시도.t')} onPress={() => void query.fetchNextPage?.()} />
    </StatusView>
  );
}

type RowlessListProps = Pick<
  BasicFlatListProps<never>,
  'query' | 'emptyComponent' | 'skeletonComponent'
>;

function RowlessList({ query, emptyComponent, skeletonComponent }: RowlessListProps) {
  const { hasNextPage, isFetchingNextPage, isFetchNextPageError, fetchNextPage } = query;
  // All loaded rows may have been taken away, and without rows nobody can scroll to the next page.
  const needsPage = hasNextPage && !isFetchNextPageError;
  const loadPage = useEffectEvent(() => void fetchNextPage?.());
  const isIdle = !isFetchingNextPage;
  // One page after the other: the next one may have no rows to show either.
  useEffect(() => {
    if (needsPage && isIdle) loadPage();
  }, [needsPage, isIdle]);

  if (query.isLoadingError) return <FailedQueryView query={query} />;
  if (isFetchNextPageError && fetchNextPage)
    return <FailedQueryView query={{ ...query, refetch: fetchNextPage }} />;
  if (query.isPending || needsPage) return skeletonComponent ?? <LoadingQueryView />;
  return emptyComponent;
}

/** A list out of the server's pages: its rows, or what there is to say while there are none. */
export function BasicFlatList<Item>({
  query,
  data,
  emptyComponent,
  skeletonComponent,
  headerComponent,
  itemHeight,
  onRefresh,
  contentContainerStyle,
  ...listProps
}: BasicFlatListProps<Item>) {
  const { isRefreshing, handleRefresh } = useRefreshControl({
    onRefetch: onRefresh ?? query.refetch,
  });

  if (data.length === 0) return <RowlessList {...{ query, emptyComponent, skeletonComponent }} />;

  return (
    <SafeFlatList
      onEndReachedThreshold={0.7}
      showsVerticalScrollIndicator={false}
      {...listProps}
      data={data}
      ListHeaderComponent={headerComponent}
      ListFooterComponent={<NextPageFooter query={query} />}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      refreshControl={
        onRefresh && (
          <RefreshControl
            refreshing={isRefreshing}
            onRefresh={() => void handleRefresh().catch(() => undefined)}
          />
        )
      }
      onEndReached={() => loadNextPage(query)}
      getItemLayout={
        itemHeight === undefined
          ? undefined
          : (_rows, index) => ({ length: itemHeight, offset: itemHeight * index, index })
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, backgroundColor: MirvoColor.White },
  spinner: { marginVertical: 8 },
  failure: { paddingVertical: 16 },
});
