import type { FlatListProps } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ExpiringBalance } from '@/core/api/records/store';
import { SafeFlatList } from '@/ui/components/SafeFlatList';

import { HistoryPlaceholder, type HistoryPlaceholderProps } from './HistoryPlaceholder';
import { StoreExpiringHistoryItem } from './StoreExpiringHistoryItem';

type StoreExpiringHistoryListProps = Pick<FlatListProps<unknown>, 'onScroll'> &
  Pick<HistoryPlaceholderProps, 'isLoading' | 'isError'> & {
    data: ExpiringBalance[];
  };

export function StoreExpiringHistoryList({
  data,
  isLoading,
  isError,
  onScroll,
}: StoreExpiringHistoryListProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <SafeFlatList
      data={data}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <StoreExpiringHistoryItem item={item} />}
      onScroll={onScroll}
      scrollEventThrottle={16}
      ListEmptyComponent={
        <HistoryPlaceholder
          isLoading={isLoading}
          isError={isError}
          emptyText={t('곧 소멸되는 비스킷이 없어요.t')}
        />
      }
      contentContainerStyle={{ flexGrow: 1, paddingBottom: bottom + 8 }}
    />
  );
}
