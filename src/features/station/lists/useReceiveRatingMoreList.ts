import { useDataSource } from '@/core/api';

import { extractStationItems, getNextPageNumber } from './extractStationItems';
import { deleteReceiveRating } from './stationActions';
import { convertDataToReceiveRatingItem } from './stationItem';
import type { StationItem } from './stationItem';
import { useStationInfiniteListQuery } from './useStationInfiniteListQuery';

const extractItems = extractStationItems(convertDataToReceiveRatingItem);

export function useReceiveRatingMoreList() {
  const { apiClient } = useDataSource();
  const list = useStationInfiniteListQuery({
    queryKey: 'StationReceiveRatingMore',
    queryFn: (page: number | undefined) => apiClient.relation.getStationReceiveRatingMore({ page }),
    getNextPageParam: getNextPageNumber,
    extractItems,
  });
  return { ...list, pass: (item: StationItem) => deleteReceiveRating(apiClient, item) };
}
