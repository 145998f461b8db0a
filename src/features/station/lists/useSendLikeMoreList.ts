import { useDataSource } from '@/core/api';

import { extractStationItems, getNextPageNumber } from './extractStationItems';
import { deleteSendLike } from './stationActions';
import { convertDataToSendLikeItem } from './stationItem';
import type { StationItem } from './stationItem';
import { useStationInfiniteListQuery } from './useStationInfiniteListQuery';

const extractItems = extractStationItems(convertDataToSendLikeItem);

export function useSendLikeMoreList() {
  const { apiClient } = useDataSource();
  const list = useStationInfiniteListQuery({
    queryKey: 'StationSendLikeMore',
    queryFn: (page: number | undefined) => apiClient.relation.getStationSendLikeMore({ page }),
    getNextPageParam: getNextPageNumber,
    extractItems,
  });
  return { ...list, remove: (item: StationItem) => deleteSendLike(apiClient, item) };
}
