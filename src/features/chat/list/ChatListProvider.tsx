import type { PropsWithChildren } from 'react';

import { useChannelListEvents } from '../cache/useChannelListEvents';
import { useChatChannels } from '../cache/useChatChannels';
import { useChatConnection } from '../connection/useChatConnection';
import { useUnclearLeavings } from '../leaving/useUnclearLeavings';
import { ChatListContext } from './chatListContext';

type ChatListProviderProps = PropsWithChildren<{
  /** Whether the screen that shows the list has the focus; chat stays connected while it does. */
  isFocused: boolean;
}>;

export function ChatListProvider({ isFocused, children }: ChatListProviderProps) {
  const { chatConnectionState, connectChat, disconnectChat, hasConnectFailed } =
    useChatConnection(isFocused);
  useChannelListEvents(isFocused);
  const isConnected = chatConnectionState === 'connected';
  useUnclearLeavings(isFocused && isConnected);
  const isConnecting = chatConnectionState === 'connecting';
  const { refetchChannelList, ...list } = useChatChannels(isConnected);

  return (
    <ChatListContext.Provider
      value={{
        ...list,
        isLoadingError: hasConnectFailed || list.isLoadingError,
        chatConnectionState,
        isConnected,
        isConnecting,
        isConnectionError: hasConnectFailed,
        retry: async () => {
          await connectChat();
          if (list.isLoadingError) await refetchChannelList();
        },
        disconnectChat,
      }}
    >
      {children}
    </ChatListContext.Provider>
  );
}
