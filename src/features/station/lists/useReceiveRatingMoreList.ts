import { useDataSource } from '@/core/api';

import { extractStationItems, getNextPageNumber } from './extractStationItems';
import { convertDataToReceiveRatingItem } from './stationItem';
import { useStationInfiniteListQuery } from './useStationInfiniteListQuery';

const extractItems = extractStationItems(convertDataToReceiveRatingItem);

export function useReceiveRatingMoreList() {
  const { apiClient } = useDataSource();
  return useStationInfiniteListQuery({
    queryKey: 'StationReceiveRatingMore',
    queryFn: (page: number | undefined) => apiClient.relation.getStationReceiveRatingMore({ page }),
    getNextPageParam: getNextPageNumber,
    extractItems,
  });
}
