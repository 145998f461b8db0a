import { useDataSource } from '@/core/api';

import { convertDataToSentItem } from './stationItem';
import { useStationListQuery } from './useStationListQuery';

export function useSendLikeList() {
  const { apiClient } = useDataSource();
  return useStationListQuery({
    queryKey: 'StationSendLike',
    queryFn: apiClient.relation.getStationSendLike,
    convert: convertDataToSentItem,
  });
}
