import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { addMessage } from '../../cache/cachedPages';
import { useChat } from '../../connection/useChat';
import type { ChannelHandlers } from '../../service/ChatClient';
import { useChatRoom } from './useChatRoom';

/** Keeps an open room up to date with what the chat service reports. */
export function useChatRoomEventHandler(): void {
  const { chatClient } = useChat();
  const { channelUrl, refetchConnection } = useChatRoom();
  const cache = useQueryClient();

  const receive = useEffectEvent<NonNullable<ChannelHandlers['onMessageReceived']>>(
    (channel, message) => {
      if (channel.url !== channelUrl) return;
      addMessage(cache, channelUrl, message);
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
    // The service connects anew where it couldn't reconnect, and has been silent as well till then.
    chatClient.addConnectionEventHandler(connectionKey, {
      onConnected: () => refetch(),
      onReconnectSucceeded: () => refetch(),
    });
    return () => {
      chatClient.removeChannelEventHandler(channelKey);
      chatClient.removeConnectionEventHandler(connectionKey);
    };
  }, [chatClient, channelUrl]);
}
