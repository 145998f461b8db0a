import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { createQueryKey } from '@/core/api';

import { useChat } from '../../connection/useChat';
import type { ChatMessage } from '../../service/chatMessage';
import { useChatRoom } from '../state/useChatRoom';

/** Until its messages are there nobody can write. */
const RETRY_MS = 3000;

/** The room's messages, newest first. Every caller sees the same list. */
export function useChatRoomMessageList() {
  const { chatClient } = useChat();
  const { channel, chatConnectionState, messageReader } = useChatRoom();
  const channelUrl = channel?.url ?? '';

  const query = useInfiniteQuery({
    queryKey: createQueryKey('ChatMessages', channelUrl),
    queryFn: ({ pageParam }): Promise<ChatMessage[]> =>
      pageParam === undefined && channel
        ? messageReader.readNewest(channel)
        : messageReader.readOlder(),
    initialPageParam: undefined as string | undefined,
    getNextPageParam: (page) => (messageReader.hasOlder() ? page.at(-1)?.id : undefined),
    enabled: channelUrl !== '' && chatConnectionState === 'connected',
    staleTime: Infinity,
    gcTime: 0,
    // Of older messages the user asks anew: the list would do so without end.
    refetchInterval: ({ state }) =>
      state.status === 'error' && !state.fetchMeta?.fetchMore ? RETRY_MS : false,
  });

  const refetchAll = useEffectEvent(() => void query.refetch());
  useEffect(() => {
    if (!channel) return undefined;
    const key = `CHAT_ROOM_CONNECTION_EVENT_HANDLER_KEY_${channel.url}`;
    // Neither way of coming back brings what was written meanwhile.
    chatClient.addConnectionEventHandler(key, {
      onConnected: () => refetchAll(),
      onReconnectSucceeded: () => refetchAll(),
    });
    return () => chatClient.removeConnectionEventHandler(key);
  }, [chatClient, channel]);

  const loadMoreMessages = async () => {
    // A page that is being fetched already must not be started anew: the service reads on from there.
    if (query.hasNextPage) await query.fetchNextPage({ cancelRefetch: false });
  };

  const messages = query.data?.pages.flat() ?? [];
  return {
    messages,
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
