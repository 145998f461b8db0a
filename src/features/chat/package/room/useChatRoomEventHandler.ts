import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import type { ChannelHandlers } from '../client/SendBirdChatClient';
import { useChatGlobalContext } from '../global/useChatGlobalContext';
import { connectionQueryKeys } from '../list/connectionQueryKeys';
import { getAddMessageInfiniteQueryUpdater } from '../list/getAddMessageInfiniteQueryUpdater';
import { useChatRoom } from './useChatRoom';

/** Keeps an open room up to date with what the chat service reports. */
export function useChatRoomEventHandler(): void {
  const { chatClient } = useChatGlobalContext();
  const { channelUrl, refetchConnection } = useChatRoom();
  const cache = useQueryClient();

  const receive = useEffectEvent<NonNullable<ChannelHandlers['onMessageReceived']>>(
    (channel, message) => {
      if (channel.url !== channelUrl) return;
      cache.setQueryData(
        connectionQueryKeys.getMessages(channelUrl),
        getAddMessageInfiniteQueryUpdater(message),
      );
      if (message.type === 'open') void refetchConnection();
      if (channel.unreadMessageCount > 0) channel.markAsRead().catch(() => undefined);
    },
  );
  const refetch = useEffectEvent(() => void refetchConnection());

  useEffect(() => {
    const channelKey = `CHAT_ROOM_EVENT_HANDLER_KEY_${channelUrl}`;
    const connectionKey = `CONNECTION_EVENT_HANDLER_KEY_${channelUrl}`;
    chatClient.addChannelEventHandler(channelKey, {
      onMessageReceived: (channel, message) => receive(channel, message),
      onUserLeft: (channel) => {
        if (channel.url === channelUrl) refetch();
      },
    });
    chatClient.addConnectionEventHandler(connectionKey, { onReconnectSucceeded: () => refetch() });
    return () => {
      chatClient.removeChannelEventHandler(channelKey);
      chatClient.removeConnectionEventHandler(connectionKey);
    };
  }, [chatClient, channelUrl]);
}
