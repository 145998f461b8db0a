import type { ReactElement, ReactNode, Ref } from 'react';
import { StyleSheet, type FlatList, type StyleProp, type ViewStyle } from 'react-native';

import { MirvoColor } from '@/ui/tokens/colors';

import { ActivitySpinner } from './ActivitySpinner';
import { RefreshControl } from './RefreshControl';
import { SafeFlatList, type SafeFlatListProps } from './SafeFlatList';
import { NetworkErrorStatusView } from './StatusView';

type BasicFlatListProps<Item> = Omit<
  SafeFlatListProps<Item>,
  'data' | 'ListHeaderComponent' | 'ListFooterComponent' | 'ListEmptyComponent' | 'refreshing'
> & {
  ref?: Ref<FlatList<Item>>;
  data: readonly Item[];
  headerComponent?: ReactElement;
  /** Stands at the end in place of the spinner of the next page. */
  footerComponent?: ReactElement;
  emptyComponent?: ReactNode;
  skeletonComponent?: ReactNode;
  errorComponent?: ReactNode;
  /** Given where all rows are equally high: the list then jumps to any of them without measuring. */
  itemHeight?: number;
  isLoading?: boolean;
  isError?: boolean;
  isRefreshing?: boolean;
  isFetchingNextPage?: boolean;
  hasNextPage?: boolean;
  /** For lists that are never empty unless something went wrong. */
  fallbackToErrorOnEmpty?: boolean;
  loadingIndicatorColor?: string;
  loadingIndicatorStyle?: StyleProp<ViewStyle>;
  onRefresh?: () => void;
  onFetchNextPage?: () => void;
};

/** A list out of the server's pages: its rows, or what there is to say while there are none. */
export function BasicFlatList<Item>({
  data,
  headerComponent,
  footerComponent,
  emptyComponent,
  skeletonComponent,
  errorComponent,
  itemHeight,
  isLoading = false,
  isError = false,
  isRefreshing = false,
  isFetchingNextPage = false,
  hasNextPage = false,
  fallbackToErrorOnEmpty = false,
  loadingIndicatorColor = MirvoColor.BlackOp40,
  loadingIndicatorStyle,
  onRefresh,
  onFetchNextPage,
  contentContainerStyle,
  ...listProps
}: BasicFlatListProps<Item>) {
  const networkError = <NetworkErrorStatusView isLoading={isRefreshing} onRetry={onRefresh} />;

  if (isLoading && skeletonComponent) return skeletonComponent;
  if (isError) return errorComponent ?? networkError;
  if (data.length === 0) return emptyComponent ?? (fallbackToErrorOnEmpty ? networkError : null);

  const spinner = isFetchingNextPage ? (
    <ActivitySpinner
      color={loadingIndicatorColor}
      style={[styles.spinner, loadingIndicatorStyle]}
    />
  ) : undefined;

  return (
    <SafeFlatList
      onEndReachedThreshold={0.7}
      showsVerticalScrollIndicator={false}
      {...listProps}
      data={data}
      ListHeaderComponent={headerComponent}
      ListFooterComponent={footerComponent ?? spinner}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      refreshControl={
        onRefresh && <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />
      }
      onEndReached={() => {
        if (hasNextPage && !isFetchingNextPage) onFetchNextPage?.();
      }}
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
});
