import { useQuery } from '@tanstack/react-query';

import { createQueryKey, untilKnown, useDataSource } from '@/core/api';
import type { StationBody } from '@/core/api/records/relation';

import { convertToProfileViewEntry } from './stationItem';
import type { ProfileViewList } from './stationItem';

/** Null when nobody came, so that the screen leaves the section out; without a value it isn't known. */
const selectViews = ({ data, meta }: StationBody): ProfileViewList | null =>
  data.length > 0 ? { meta, data: data.map(convertToProfileViewEntry) } : null;

/** The latest people who have seen the user's profile. */
export function useProfileViewList({ enabled }: { enabled: boolean }) {
  const { apiClient } = useDataSource();
  return useQuery({
    ...untilKnown,
    queryKey: createQueryKey('StationProfileView'),
    queryFn: () => apiClient.relation.getProfileView(),
    select: selectViews,
    enabled,
  });
}
