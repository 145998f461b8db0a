import type { ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BasicFlatList } from '@/ui/components/BasicFlatList';
import type { ListQuery } from '@/ui/components/queryState';

import type { ProfileViewEntry, StationItem } from '../../lists/stationItem';
import { openRatingTab } from '../parts/openRatingTab';
import { StationEmptyList } from '../parts/StationEmptyList';
import { StationSkeleton } from '../parts/StationSkeleton';

type Row = StationItem | ProfileViewEntry;

type StationMoreListScreenProps<Item extends Row> = {
  query: ListQuery;
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  emptyDescription: string;
  /** Loads the list anew. */
  refresh: () => Promise<unknown>;
};

const getKey = (item: Row) => String('profileId' in item ? item.profileId : item.profile.id);

/** The frame of the station's full lists. */
export function StationMoreListScreen<Item extends Row>({
  query,
  items,
  renderItem,
  emptyDescription,
  refresh,
}: StationMoreListScreenProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BasicFlatList
      query={query}
      data={items}
      keyExtractor={getKey}
      renderItem={({ item }) => renderItem(item)}
      skeletonComponent={<StationSkeleton />}
      emptyComponent={<StationEmptyList description={emptyDescription} onPress={openRatingTab} />}
      onRefresh={refresh}
      contentContainerStyle={{ paddingBottom: bottom + 8 }}
    />
  );
}
