import { useDataSource } from '@/core/api';

import { extractStationItems, getNextPageNumber } from './extractStationItems';
import { convertDataToSentItem } from './stationItem';
import { useStationInfiniteListQuery } from './useStationInfiniteListQuery';

const extractItems = extractStationItems(convertDataToSentItem);

export function useSendRatingMoreList() {
  const { apiClient } = useDataSource();
  return useStationInfiniteListQuery({
    queryKey: 'StationSendRatingMore',
    queryFn: (page: number | undefined) => apiClient.relation.getStationSendRatingMore({ page }),
    getNextPageParam: getNextPageNumber,
    extractItems,
  });
}
