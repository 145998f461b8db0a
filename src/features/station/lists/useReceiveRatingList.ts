import { useDataSource } from '@/core/api';

import { deleteReceiveRating } from './stationActions';
import { convertDataToReceiveRatingItem } from './stationItem';
import type { StationItem } from './stationItem';
import { useStationListQuery } from './useStationListQuery';

export function useReceiveRatingList() {
  const { apiClient } = useDataSource();
  const { query, items, refetch, removeItemByProfileId } = useStationListQuery({
    queryKey: 'StationReceiveRating',
    queryFn: apiClient.relation.getStationReceiveRating,
    convert: convertDataToReceiveRatingItem,
  });
  return {
    query,
    items,
    refetch,
    removeItemByProfileId,
    pass: (item: StationItem) => deleteReceiveRating(apiClient, item),
  };
}
