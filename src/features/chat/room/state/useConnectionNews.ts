import { useEffect, useEffectEvent } from 'react';

import { useChat } from '../../connection/useChat';
import { useChatRoom } from './useChatRoom';

/** Asks the app's server anew how the two stand once one of them has opened the chat or left it. */
export function useConnectionNews(): void {
  const { chatClient, userId } = useChat();
  const { channelUrl, refetchConnection } = useChatRoom();
  const refetch = useEffectEvent(() => void refetchConnection());

  useEffect(
    () =>
      chatClient.watchChannels({
        onMessageReceived: ({ url }, { type }) => {
          if (url === channelUrl && type === 'open') refetch();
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
