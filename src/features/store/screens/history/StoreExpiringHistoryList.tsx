import type { FlatListProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ExpiringBalance } from '@/core/api/records/store';
import { SafeFlatList } from '@/ui/components/SafeFlatList';

import { StoreExpiringHistoryItem } from './StoreExpiringHistoryItem';

type StoreExpiringHistoryListProps = Pick<FlatListProps<unknown>, 'onScroll'> & {
  data: ExpiringBalance[];
};

export function StoreExpiringHistoryList({ data, onScroll }: StoreExpiringHistoryListProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <SafeFlatList
      data={data}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <StoreExpiringHistoryItem item={item} />}
      onScroll={onScroll}
      scrollEventThrottle={16}
      contentContainerStyle={{ paddingBottom: bottom + 8 }}
    />
  );
}
