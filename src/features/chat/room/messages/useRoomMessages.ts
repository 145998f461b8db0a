import { useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useRefetchOnReturn } from '../../cache/useRefetchOnReturn';
import { useChat } from '../../connection/useChat';
import type { MessagePage } from '../../service/ChatChannel';
import { useChatRoom } from '../state/useChatRoom';
import { addMessage, messagesKey, withNewest, type MessagePages } from './messagePages';

/** Until its messages are there nobody can write. */
const RETRY_MS = 3000;

/** The open room's messages, newest first: its history, page by page, and what comes meanwhile. */
export function useRoomMessages() {
  const { chatClient } = useChat();
  const { channel, channelUrl, chatConnectionState } = useChatRoom();
  const cache = useQueryClient();
  const queryKey = messagesKey(channelUrl);

  const query = useInfiniteQuery({
    queryKey,
    queryFn: async ({ pageParam }): Promise<MessagePage> => {
      if (pageParam) return pageParam();
      if (!channel) throw new Error('There is no channel to read');
      const newest = await channel.loadMessages();
      // They show even where an older page that is loaded with them fails.
      cache.setQueryData<MessagePages>(queryKey, (data) => data && withNewest(data, newest));
      return newest;
    },
    initialPageParam: undefined as MessagePage['loadOlder'],
    getNextPageParam: ({ loadOlder }) => loadOlder,
    enabled: channel !== undefined && chatConnectionState === 'connected',
    staleTime: Infinity,
    gcTime: 0,
    // Of older messages the user asks anew: the list would do so without end.
    refetchInterval: ({ state }) =>
      state.status === 'error' && !state.fetchMeta?.fetchMore ? RETRY_MS : false,
  });

  useEffect(
    () =>
      chatClient.watchChannels({
        onMessageReceived: ({ url }, message) => {
          if (url === channelUrl) addMessage(cache, channelUrl, message);
        },
      }),
    [chatClient, cache, channelUrl],
  );

  useRefetchOnReturn(queryKey, query, { enabled: channel !== undefined });

  const loadMoreMessages = async () => {
    // A page that is being fetched already must not be started anew: the service reads on from there.
    if (query.hasNextPage) await query.fetchNextPage({ cancelRefetch: false });
  };

  return {
    messages: query.data?.pages.flatMap((page) => page.messages) ?? [],
    isFetchingNextMessage: query.isFetchingNextPage,
    /** Older messages could not be loaded. */
    isNextMessageError: query.isFetchNextPageError,
    isAllMessagesLoaded: query.isSuccess && !query.hasNextPage,
    isLoading: query.isLoading,
    /** There are no messages, because loading them has failed; also while that is tried again. */
    isError: !query.data && query.errorUpdateCount > 0,
    loadMoreMessages,
    refetch: query.refetch,
  };
}

export type RoomMessages = ReturnType<typeof useRoomMessages>;
