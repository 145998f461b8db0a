import type { FlatListProps } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { TransactionHistory } from '@/core/api/records/store';
import { BasicFlatList } from '@/ui/components/BasicFlatList';
import type { ListQuery } from '@/ui/components/queryState';

import { convertTransactionHistoryToItem } from './historyItem';
import { HistoryPlaceholder } from './HistoryPlaceholder';
import { StoreHistoryItem } from './StoreHistoryItem';

type StoreHistoryListProps = Pick<FlatListProps<unknown>, 'onScroll'> & {
  query: ListQuery;
  transactionHistories: TransactionHistory[];
};

export function StoreHistoryList({ query, transactionHistories, onScroll }: StoreHistoryListProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <BasicFlatList
      query={query}
      data={transactionHistories.map((history) => convertTransactionHistoryToItem(t, history))}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <StoreHistoryItem item={item} />}
      onScroll={onScroll}
      scrollEventThrottle={16}
      emptyComponent={<HistoryPlaceholder text={t('아직 비스킷 이용 내역이 없어요.t')} />}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  );
}
