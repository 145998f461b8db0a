import { useDataSource } from '@/core/api';

import { deleteSendLike } from './stationActions';
import { convertDataToSendLikeItem } from './stationItem';
import type { StationItem } from './stationItem';
import { useStationListQuery } from './useStationListQuery';

export function useSendLikeList() {
  const { apiClient } = useDataSource();
  const { query, items, refetch, removeItemByProfileId } = useStationListQuery({
    queryKey: 'StationSendLike',
    queryFn: apiClient.relation.getStationSendLike,
    convert: convertDataToSendLikeItem,
  });
  return {
    query,
    items,
    refetch,
    removeItemByProfileId,
    remove: (item: StationItem) => deleteSendLike(apiClient, item),
  };
}
