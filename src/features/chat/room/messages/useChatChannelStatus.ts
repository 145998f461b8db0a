import { useQuery } from '@tanstack/react-query';

import { createQueryKey, useDataSource } from '@/core/api';

/** What the server says of a chat's history; "empty" while nobody has written anything. */
export function useChatChannelStatus(channelUrl: string | undefined, { enabled = false } = {}) {
  const { apiClient } = useDataSource();
  return useQuery({
    queryKey: createQueryKey('ChatChannelStatus', channelUrl),
    queryFn: async () => (await apiClient.connection.getChatStatus(channelUrl ?? '')).data.status,
    enabled: enabled && Boolean(channelUrl),
    staleTime: Infinity,
  });
}
