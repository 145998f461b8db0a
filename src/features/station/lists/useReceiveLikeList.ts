import { useDataSource } from '@/core/api';

import { acceptReceiveLike, deleteReceiveLike } from './stationActions';
import { convertDataToReceiveLikeItem } from './stationItem';
import type { StationItem } from './stationItem';
import { useStationListQuery } from './useStationListQuery';

export function useReceiveLikeList() {
  const { apiClient } = useDataSource();
  const { query, items, refetch, removeItemByProfileId } = useStationListQuery({
    queryKey: 'StationReceiveLike',
    queryFn: apiClient.relation.getStationReceiveLike,
    convert: convertDataToReceiveLikeItem,
  });
  return {
    query,
    items,
    refetch,
    removeItemByProfileId,
    accept: (item: StationItem) => acceptReceiveLike(apiClient, item),
    pass: (item: StationItem) => deleteReceiveLike(apiClient, item),
  };
}
