import { useDataSource } from '@/core/api';

import { extractStationItems, getNextPageNumber } from './extractStationItems';
import { convertDataToSentItem } from './stationItem';
import { useStationInfiniteListQuery } from './useStationInfiniteListQuery';

const extractItems = extractStationItems(convertDataToSentItem);

export function useSendLikeMoreList() {
  const { apiClient } = useDataSource();
  return useStationInfiniteListQuery({
    queryKey: 'StationSendLikeMore',
    queryFn: (page: number | undefined) => apiClient.relation.getStationSendLikeMore({ page }),
    getNextPageParam: getNextPageNumber,
    extractItems,
  });
}
