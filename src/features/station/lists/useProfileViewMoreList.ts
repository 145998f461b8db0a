import { useDataSource } from '@/core/api';

import { convertToProfileViewEntry } from './stationItem';
import { useStationInfiniteListQuery } from './useStationInfiniteListQuery';
import type { StationListPage } from './useStationInfiniteListQuery';

const extractItems = (pages: StationListPage[]) =>
  pages.flatMap(({ data }) => data.map(convertToProfileViewEntry));

/** An empty page is the end, whatever number of visitors the server has counted. */
const getLastId = ({ data }: StationListPage) => data.at(-1)?.profile.id;

/** Everybody who has seen the user's profile. The list is complete with as many rows as the server has counted. */
export function useProfileViewMoreList() {
  const { apiClient } = useDataSource();
  const { rawData, query, ...list } = useStationInfiniteListQuery({
    queryKey: 'StationProfileViewMore',
    queryFn: (lastId: number | undefined) =>
      apiClient.relation.getProfileView(lastId === undefined ? undefined : { lastId }),
    getNextPageParam: getLastId,
    extractItems,
  });
  const profileViewCount = rawData?.pages[0]?.meta?.profileViewCount ?? 0;
  return {
    ...list,
    query: { ...query, hasNextPage: query.hasNextPage && list.items.length < profileViewCount },
  };
}
