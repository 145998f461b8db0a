import { useDataSource } from '@/core/api';

import { extractStationItems, getNextPageNumber } from './extractStationItems';
import { deleteSendRating } from './stationActions';
import { convertDataToSendRatingItem } from './stationItem';
import type { StationItem } from './stationItem';
import { useStationInfiniteListQuery } from './useStationInfiniteListQuery';

const extractItems = extractStationItems(convertDataToSendRatingItem);

export function useSendRatingMoreList() {
  const { apiClient } = useDataSource();
  const list = useStationInfiniteListQuery({
    queryKey: 'StationSendRatingMore',
    queryFn: (page: number | undefined) => apiClient.relation.getStationSendRatingMore({ page }),
    getNextPageParam: getNextPageNumber,
    extractItems,
  });
  return { ...list, remove: (item: StationItem) => deleteSendRating(apiClient, item) };
}
