import { useState } from 'react';

import { useDataSource } from '@/core/api';

import { convertDataToSentItem } from './stationItem';
import { useStationListQuery } from './useStationListQuery';

export function useSendRatingList() {
  const { apiClient } = useDataSource();
  const [maxCount, setMaxCount] = useState(0);
  const { query, items, refetch } = useStationListQuery({
    queryKey: 'StationSendRating',
    queryFn: apiClient.relation.getStationSendRating,
    convert: convertDataToSentItem,
    beforeRefetch: () => setMaxCount(0),
  });
  if (items.length > maxCount) setMaxCount(items.length);

  return {
    query,
    items,
    /** The most people that the list has had since it was asked for: those taken off it still count. */
    maxCount,
    refetch,
  };
}
