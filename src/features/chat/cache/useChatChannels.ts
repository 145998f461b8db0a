import { infiniteQueryOptions, useInfiniteQuery, useQueryClient } from '@tanstack/react-query';

import { createQueryKey } from '@/core/api';

import { useChat } from '../connection/useChat';
import type { ChannelPage } from '../service/ChatClient';
import { listChannels } from './channelPages';
import { noticeNewMessage } from './knownMessages';
import { useChatProfiles } from './useChatProfiles';
import { useChatUnreadCount } from './useChatUnreadCount';
import { useRefetchOnReturn } from './useRefetchOnReturn';

const RETRY_MS = 5000;

/** The user's chats, page by page. */
export function useChatChannels(enabled: boolean) {
  const cache = useQueryClient();
  const { chatClient, userId } = useChat();
  const { addPartners } = useChatProfiles();
  const { updateUnreadCount } = useChatUnreadCount();
  const queryKey = createQueryKey('ChatChannels', userId);

  const takeIn = ({ channels }: ChannelPage) => {
    addPartners(channels);
    channels.forEach(noticeNewMessage);
  };

  const list = infiniteQueryOptions({
    queryKey,
    queryFn: async ({ pageParam }) => {
      const page = await (pageParam ? pageParam() : chatClient.loadChannels());
      takeIn(page);
      // Nobody has counted what came while the chat was away, and the tab's total stands below the rows'.
      if (!pageParam) {
        updateUnreadCount({ context: 'listLoaded', skipCache: true }).catch(() => undefined);
      }
      return page;
    },
    initialPageParam: undefined as ChannelPage['loadNext'],
    getNextPageParam: ({ loadNext }) => loadNext,
    gcTime: 0,
  });
  const query = useInfiniteQuery({
    ...list,
    enabled,
    refetchInterval: ({ state }) =>
      state.status === 'error' && !state.fetchMeta?.fetchMore ? RETRY_MS : false,
    refetchOnWindowFocus: false,
  });

  useRefetchOnReturn(queryKey, query, { enabled: userId !== undefined });

  /** A failure leaves the list as it is and reaches the caller. */
  const resetAndRefetchFirstPage = async () => {
    // A page under way belongs to the list that is replaced.
    await cache.cancelQueries({ queryKey });
    await cache.fetchInfiniteQuery({ ...list, pages: 1, staleTime: 0 });
  };

  const fetchNextChannelList = async () => {
    if (!query.isFetchingNextPage && query.hasNextPage)
      await query.fetchNextPage({ cancelRefetch: false });
  };

  return {
    channels: listChannels(query.data),
    isLoading: query.isLoading,
    isInitialFetching: query.isPending && query.isFetching,
    isFetchingNextPage: query.isFetchingNextPage,
    isFetchNextPageError: query.isFetchNextPageError,
    /** There is no list, because loading it has failed; also while that is tried again. */
    isLoadingError: !query.data && query.errorUpdateCount > 0,
    hasMoreChannelList: query.hasNextPage,
    refetchChannelList: query.refetch,
    resetAndRefetchFirstPage,
    fetchNextChannelList,
  };
}
