import { useDataSource } from '@/core/api';
import type { StationMeta } from '@/core/api/records/relation';

import { extractStationItems } from './extractStationItems';
import { convertDataToReceiveLikeItem } from './stationItem';
import { useStationInfiniteListQuery } from './useStationInfiniteListQuery';
import type { StationListPage } from './useStationInfiniteListQuery';

/** Likes and sparks are counted apart; the server says where each goes on. */
type PageNumbers = Pick<StationMeta, 'likePageNumber' | 'specialLikePageNumber'>;

const extractItems = extractStationItems(convertDataToReceiveLikeItem);

const getNextPageNumbers = ({ meta }: StationListPage): PageNumbers | undefined =>
  meta?.hasNext
    ? { likePageNumber: meta.likePageNumber, specialLikePageNumber: meta.specialLikePageNumber }
    : undefined;

export function useReceiveLikeMoreList() {
  const { apiClient } = useDataSource();
  return useStationInfiniteListQuery({
    queryKey: 'StationReceiveLikeMore',
    queryFn: (pageNumbers: PageNumbers = {}) =>
      apiClient.relation.getStationReceiveLikeMore(pageNumbers),
    getNextPageParam: getNextPageNumbers,
    extractItems,
  });
}
