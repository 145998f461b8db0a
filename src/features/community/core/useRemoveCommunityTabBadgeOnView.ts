import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { createQueryKey } from '@/core/api';
import type { CommunityBadgeRecord } from '@/core/api/records/community';

import { useCommunityBadgeQuery } from './useCommunityBadgeQuery';

const SEEN_AFTER_MS = 200;
const queryKey = createQueryKey('CommunityBadge');

/** Takes a count off the badges once the list that shows what was counted has loaded. */
export function useRemoveCommunityTabBadgeOnView(
  field: keyof CommunityBadgeRecord,
  isFetching: boolean,
) {
  const queryClient = useQueryClient();
  const { data: count = 0 } = useCommunityBadgeQuery({
    enabled: false,
    select: (badge) => badge[field],
  });

  useEffect(() => {
    if (isFetching || count === 0) return;
    const timer = setTimeout(() => {
      queryClient.setQueryData<CommunityBadgeRecord>(
        queryKey,
        (badge) => badge && { ...badge, [field]: 0 },
      );
    }, SEEN_AFTER_MS);
    return () => clearTimeout(timer);
  }, [queryClient, field, isFetching, count]);
}
