import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';

import type { ChatMessage } from '../client/convertChatMessage';
import { useChatGlobalContext } from '../global/useChatGlobalContext';
import { connectionQueryKeys } from '../list/connectionQueryKeys';
import { groupMessages } from './groupMessages';
import { useChatRoom } from './useChatRoom';

/** Until its messages are there nobody can write, and a room has no button to ask for them again. */
const RETRY_MS = 3000;

/** The room's messages, newest first. Every caller sees the same list. */
export function useChatRoomMessageList() {
  const { chatClient, userId } = useChatGlobalContext();
  const { channel, chatConnectionState, messageReader } = useChatRoom();
  const [isFetchingNextMessage, setIsFetchingNextMessage] = useState(false);
  const channelUrl = channel?.url ?? '';

  const { data, fetchNextPage, hasNextPage, isLoading, isError, isSuccess, refetch } =
    useInfiniteQuery({
      queryKey: connectionQueryKeys.getMessages(channelUrl),
      queryFn: ({ pageParam }): Promise<ChatMessage[]> =>
        pageParam === undefined && channel
          ? messageReader.readNewest(channel)
          : messageReader.readOlder(),
      initialPageParam: undefined as string | undefined,
      getNextPageParam: (page) => (messageReader.hasOlder() ? page.at(-1)?.id : undefined),
      enabled: channelUrl !== '' && chatConnectionState === 'connected',
      staleTime: Infinity,
      gcTime: 0,
      refetchInterval: ({ state }) => (state.status === 'error' ? RETRY_MS : false),
    });

  const refetchAll = useEffectEvent(() => void refetch());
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
    if (isFetchingNextMessage || !hasNextPage) return;
    setIsFetchingNextMessage(true);
    // A page that is being fetched already must not be started anew: the service reads on from there.
    await fetchNextPage({ cancelRefetch: false });
    setIsFetchingNextMessage(false);
  };

  const messages = data?.pages.flat() ?? [];
  return {
    messages,
    groupedMessages: groupMessages(messages, userId),
    isFetchingNextMessage,
    isAllMessagesLoaded: isSuccess && !hasNextPage,
    isLoading,
    isError,
    loadMoreMessages,
    refetch,
  };
}
