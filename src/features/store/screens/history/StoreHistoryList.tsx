import { StyleSheet, View, type FlatListProps } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { TransactionHistory } from '@/core/api/records/store';
import { ActivitySpinner } from '@/ui/components/ActivitySpinner';
import { SafeFlatList } from '@/ui/components/SafeFlatList';

import { convertTransactionHistoryToItem } from './historyItem';
import { HistoryPlaceholder, type HistoryPlaceholderProps } from './HistoryPlaceholder';
import { StoreHistoryItem } from './StoreHistoryItem';

type StoreHistoryListProps = Pick<FlatListProps<unknown>, 'onScroll'> &
  Pick<HistoryPlaceholderProps, 'isLoading' | 'isError'> & {
    transactionHistories: TransactionHistory[];
    hasNextPage: boolean;
    isFetchingNextPage: boolean;
    onEndReached: () => void;
  };

export function StoreHistoryList({
  transactionHistories,
  hasNextPage,
  isFetchingNextPage,
  isLoading,
  isError,
  onEndReached,
  onScroll,
}: StoreHistoryListProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <SafeFlatList
      data={transactionHistories.map((history) => convertTransactionHistoryToItem(t, history))}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <StoreHistoryItem item={item} />}
      onEndReached={() => {
        if (hasNextPage && !isFetchingNextPage) onEndReached();
      }}
      onScroll={onScroll}
      scrollEventThrottle={16}
      ListEmptyComponent={
        <HistoryPlaceholder
          isLoading={isLoading}
          isError={isError}
          emptyText={t('아직 비스킷 이용 내역이 없어요.t')}
        />
      }
      contentContainerStyle={styles.content}
      ListFooterComponent={
        <View style={{ paddingBottom: bottom }}>
          {isFetchingNextPage && <ActivitySpinner style={styles.spinner} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 }, spinner: { marginVertical: 8 } });
