import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';
import type { ExploreTagItem } from '@/core/api/records/tag';

type TagSearchOptions = {
  keyword: string;
  /** Asks for the popular tags too. */
  needMeta?: boolean;
  enabled?: boolean;
  timeConfig?: { staleTime: number; gcTime: number };
};

const tenMinutes = { staleTime: Infinity, gcTime: 600_000 };
const nothing: ExploreTagItem[] = [];

export function useExploreTagSearchList({
  keyword,
  needMeta = false,
  enabled = false,
  timeConfig = tenMinutes,
}: TagSearchOptions) {
  const { apiClient } = useDataSource();
  const query = useQuery({
    queryKey: createQueryKey('ExploreTagRankList', { keyword, needMeta }),
    queryFn: () => apiClient.tag.getTagSearchList({ keyword, needMeta }),
    enabled,
    ...timeConfig,
  });
  return { query, data: query.data?.data.tags ?? nothing };
}
