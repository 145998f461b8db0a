import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';

/** The server's counts; `null` when they couldn't be had, which simply shows no badge. */
export function useBadgeRepository({ enabled }: { enabled: boolean }) {
  const { apiClient } = useDataSource();
  const { data: badge, refetch } = useQuery({
    queryKey: createQueryKey('getBadge'),
    queryFn: async () => {
      try {
        return (await apiClient.notification.getBadge()).data;
      } catch {
        return null;
      }
    },
    enabled,
  });
  return { badge, refetch };
}
