import { useEffect, useEffectEvent } from 'react';

import { useChat } from '../../connection/useChat';
import type { ChatMessage } from '../../service/chatMessage';
import { useChatRoom } from './useChatRoom';

/**
 * Asks the app's server anew how the two stand once one of them has opened the chat, ended it or left it. An
 * answer counts too where the user could have the cost back for want of one: who still leaves gets nothing.
 */
export function useConnectionNews(): void {
  const { chatClient, userId } = useChat();
  const { channelUrl, connection, refetchConnection } = useChatRoom();
  const refetch = useEffectEvent(() => void refetchConnection());
  const takeMessage = useEffectEvent(({ type, senderUserId }: ChatMessage) => {
    const isAnswer = Boolean(connection?.reward.type);
    const isFriendsNews = senderUserId !== userId && (type === 'disconnected' || isAnswer);
    if (type === 'open' || isFriendsNews) refetch();
  });

  useEffect(
    () =>
      chatClient.watchChannels({
        onMessageReceived: ({ url }, message) => {
          if (url === channelUrl) takeMessage(message);
        },
        onUserLeft: ({ url }, leaverId) => {
          // Who has left it themselves is not to read that the friend has.
          if (url === channelUrl && leaverId !== userId) refetch();
        },
      }),
    [chatClient, channelUrl, userId],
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
