import { useQuery, useQueryClient } from '@tanstack/react-query';

import { useChatGlobalContext } from './ChatGlobalProvider';

type UpdateReason = 'appActive' | 'interval' | 'notification';

/** How many chat messages the user hasn't read, over all rooms. */
export function useChatUnreadCount() {
  const cache = useQueryClient();
  const { userId: chatUserId, connectionApis } = useChatGlobalContext();
  const queryKey = ['chat', 'unreadCount', chatUserId];
  const initialFetchKey = ['chat', 'initialFetchPerformed', chatUserId];

  const fetchCount = async (options?: { skipCache: boolean }) => {
    if (!chatUserId) throw new Error('No userId available');
    return (await connectionApis.getUnreadMessages(options)).data.count;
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
