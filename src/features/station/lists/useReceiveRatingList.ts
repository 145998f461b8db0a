import { useDataSource } from '@/core/api';

import { convertDataToReceiveRatingItem } from './stationItem';
import { useStationListQuery } from './useStationListQuery';

export function useReceiveRatingList() {
  const { apiClient } = useDataSource();
  return useStationListQuery({
    queryKey: 'StationReceiveRating',
    queryFn: apiClient.relation.getStationReceiveRating,
    convert: convertDataToReceiveRatingItem,
  });
}
