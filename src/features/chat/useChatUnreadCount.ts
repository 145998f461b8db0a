import { useQuery, useQueryClient } from '@tanstack/react-query';

import { useDataSource } from '@/core/api';
import type { ApiBody } from '@/core/api/records/common';
import { useSession } from '@/core/session';

type UpdateReason = 'appActive' | 'interval' | 'notification';

const path = '/api/mirvo/relation/v1/connection/unread-messages';

/** How many chat messages the user hasn't read, over all rooms. */
export function useChatUnreadCount() {
  const { apiClient } = useDataSource();
  const cache = useQueryClient();
  const { userId, hasSigninUserSession } = useSession();
  const chatUserId = userId && hasSigninUserSession ? `mirvo_${userId}` : undefined;
  const queryKey = ['chat', 'unreadCount', chatUserId];
  const initialFetchKey = ['chat', 'initialFetchPerformed', chatUserId];

  const fetchCount = async (params?: { skipCache: true }) => {
    if (!chatUserId) throw new Error('No userId available');
    const answer = await apiClient.get<ApiBody<{ count: number }>>(path, { params });
    return answer.data.count;
  };

  const { data: unreadCount = 0, refetch } = useQuery({
    queryKey,
    queryFn: () => fetchCount(),
    staleTime: 10_000,
    gcTime: 300_000,
    retry: 1,
    enabled: false,
  });

  /** `context` names the caller's reason. A failure leaves the count as it was. */
  const updateUnreadCount = async ({
    skipCache = false,
  }: {
    context: UpdateReason;
    skipCache?: boolean;
  }) => {
    if (!skipCache) return void (await refetch());
    const count = await fetchCount({ skipCache: true }).catch(() => undefined);
    if (count !== undefined) cache.setQueryData(queryKey, count);
  };

  /** The first fetch for the present chat user, once per user. */
  const initializeUnreadCount = async () => {
    if (!chatUserId || cache.getQueryData(initialFetchKey)) return;
    cache.setQueryData(initialFetchKey, true);
    await refetch();
  };

  return { chatUserId, unreadCount, updateUnreadCount, initializeUnreadCount };
}
