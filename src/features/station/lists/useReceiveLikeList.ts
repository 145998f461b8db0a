import { useDataSource } from '@/core/api';

import { convertDataToReceiveLikeItem } from './stationItem';
import { useStationListQuery } from './useStationListQuery';

export function useReceiveLikeList() {
  const { apiClient } = useDataSource();
  return useStationListQuery({
    queryKey: 'StationReceiveLike',
    queryFn: apiClient.relation.getStationReceiveLike,
    convert: convertDataToReceiveLikeItem,
  });
}
