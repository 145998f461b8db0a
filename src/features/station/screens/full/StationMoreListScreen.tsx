import { useEffect, useEffectEvent, type ReactElement } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BasicFlatList } from '@/ui/components/BasicFlatList';

import type { ProfileViewEntry, StationItem } from '../../lists/stationItem';
import { useStationPullToRefresh } from '../../lists/useStationPullToRefresh';
import { openRatingTab } from '../parts/openRatingTab';
import { StationEmptyList } from '../parts/StationEmptyList';
import { StationSkeleton } from '../parts/StationSkeleton';

type Row = StationItem | ProfileViewEntry;

type StationMoreListScreenProps<Item extends Row> = {
  items: readonly Item[];
  isInitialized: boolean;
  hasNext: boolean;
  /** The last load has failed. */
  isError: boolean;
  isFetchingNextPage: boolean;
  renderItem: (item: Item) => ReactElement;
  emptyDescription: string;
  fetchNextPage: () => Promise<unknown>;
  /** Loads the list anew. */
  refresh: () => Promise<unknown>;
};

const getKey = (item: Row) => String('profileId' in item ? item.profileId : item.profile.id);

/** The frame of the station's full lists. */
export function StationMoreListScreen<Item extends Row>({
  items,
  isInitialized,
  hasNext,
  isError,
  isFetchingNextPage,
  renderItem,
  emptyDescription,
  fetchNextPage,
  refresh,
}: StationMoreListScreenProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  const { isRefreshing, onRefresh } = useStationPullToRefresh(refresh);

  // Without rows nobody can scroll to the next page.
  const isBeforePage = isInitialized && hasNext && items.length === 0;
  const loadPage = useEffectEvent(fetchNextPage);
  useEffect(() => {
    if (isBeforePage) void loadPage();
  }, [isBeforePage]);

  return (
    <BasicFlatList
      data={items}
      keyExtractor={getKey}
      renderItem={({ item }) => renderItem(item)}
      isLoading={!isInitialized || (isBeforePage && !isError)}
      isError={isBeforePage && isError}
      skeletonComponent={<StationSkeleton />}
      emptyComponent={<StationEmptyList description={emptyDescription} onPress={openRatingTab} />}
      hasNextPage={hasNext}
      isFetchingNextPage={isFetchingNextPage}
      onFetchNextPage={() => void fetchNextPage()}
      isRefreshing={isRefreshing}
      onRefresh={() => void onRefresh()}
      contentContainerStyle={{ paddingBottom: bottom + 8 }}
    />
  );
}
