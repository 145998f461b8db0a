import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { addMessage } from '../../cache/cachedPages';
import { useChat } from '../../connection/useChat';
import type { ChatChannel } from '../../service/ChatChannel';
import type { ChatMessage } from '../../service/chatMessage';
import { useChatRoom } from './useChatRoom';

/** Keeps an open room up to date with what the chat service reports. */
export function useChatRoomEventHandler(): void {
  const { chatClient } = useChat();
  const { channelUrl, isFocused, refetchConnection } = useChatRoom();
  const cache = useQueryClient();

  const receive = useEffectEvent((channel: ChatChannel, message: ChatMessage) => {
    if (channel.url !== channelUrl) return;
    addMessage(cache, channelUrl, message);
    if (message.type === 'open') void refetchConnection();
    if (isFocused && channel.unreadMessageCount > 0) channel.markAsRead().catch(() => undefined);
  });
  const refetch = useEffectEvent(() => void refetchConnection());

  useEffect(
    () =>
      chatClient.watchChannels({
        onMessageReceived: (channel, message) => receive(channel, message),
        onUserLeft: (channel) => {
          if (channel.url === channelUrl) refetch();
        },
      }),
    [chatClient, channelUrl],
  );
  useEffect(
    () =>
      // The service connects anew where it couldn't reconnect, and has been silent as well till then.
      chatClient.watchConnection({
        onConnected: () => refetch(),
        onReconnectSucceeded: () => refetch(),
      }),
    [chatClient],
  );
}
