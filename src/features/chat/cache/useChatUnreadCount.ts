import { useQuery, useQueryClient } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';

import { useChatHome } from '../connection/chatHome';

/** Why somebody asks anew; for whoever reads the call. */
type UnreadCountContext =
  'appActive' | 'interval' | 'notification' | 'channelChanged' | 'listLoaded' | 'markAsRead';

/** How many chat messages the user hasn't read, over all chats. */
export function useChatUnreadCount() {
  const cache = useQueryClient();
  const { apiClient } = useDataSource();
  const { userId } = useChatHome();
  const queryKey = createQueryKey('ChatUnreadCount', userId);
  const initialFetchKey = createQueryKey('ChatUnreadCountFetched', userId);

  /** Nothing when the server can't tell. */
  const fetchCount = async (skipCache: boolean): Promise<number | null> => {
    if (!userId) throw new Error('No userId available');
    try {
      return (await apiClient.connection.getUnreadMessages(skipCache)).data.count;
    } catch {
      return null;
    }
  };

  const {
    data: unreadCount = 0,
    isLoading,
    refetch,
  } = useQuery({
    queryKey,
    queryFn: async () => {
      const count = await fetchCount(false);
      // Between two sign-ins nobody gets an answer, and the first fetch is still to come.
      cache.setQueryData(initialFetchKey, count !== null);
      return count ?? 0;
    },
    enabled: false,
    staleTime: 10_000,
    gcTime: 300_000,
    retry: 1,
  });

  const setUnreadCount = (value: number | ((current: number) => number)) =>
    void cache.setQueryData<number>(queryKey, (current = 0) =>
      typeof value === 'function' ? value(current) : value,
    );

  /** With `skipCache` the server counts anew; when it can't, the total stays as it was. */
  const updateUnreadCount = async ({
    skipCache = false,
  }: {
    context: UnreadCountContext;
    skipCache?: boolean;
  }): Promise<void> => {
    if (!skipCache) {
      await refetch();
      return;
    }
    const count = await fetchCount(true);
    if (count !== null) setUnreadCount(count);
  };

  /** The first fetch for the present chat user. */
  const initializeUnreadCount = async (): Promise<void> => {
    if (!userId || cache.getQueryData(initialFetchKey)) return;
    await refetch();
  };

  return {
    unreadCount,
    isLoading,
    updateUnreadCount,
    incrementUnreadCount: () => setUnreadCount((current) => current + 1),
    setUnreadCount,
    initializeUnreadCount,
  };
}
