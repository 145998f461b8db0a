import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { StationBody } from '@/core/api/records/relation';

import { convertToProfileViewEntry } from './stationItem';
import type { ProfileViewList } from './stationItem';

/** Nothing when nobody came, so that the screen leaves the section out. */
const selectViews = ({ data, meta }: StationBody): ProfileViewList | undefined =>
  data.length > 0 ? { meta, data: data.map(convertToProfileViewEntry) } : undefined;

/** The latest people who have seen the user's profile. */
export function useProfileViewList({ enabled }: { enabled: boolean }) {
  const { apiClient } = useDataSource();
  return useQuery({
    queryKey: createQueryKey('StationProfileView'),
    queryFn: () => apiClient.relation.getProfileView(),
    select: selectViews,
    enabled,
  });
}
