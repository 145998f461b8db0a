import type { PropsWithChildren } from 'react';

import { useChatConnection } from '../connection/useChatConnection';
import { ChatListContext } from './chatListContext';
import { useChatChannels } from './useChatChannels';

type ChatListProviderProps = PropsWithChildren<{
  /** Whether the screen that shows the list has the focus; chat stays connected while it does. */
  isFocused: boolean;
}>;

export function ChatListProvider({ isFocused, children }: ChatListProviderProps) {
  const { chatConnectionState, connectChat, disconnectChat } = useChatConnection(isFocused);
  const isConnected = chatConnectionState === 'connected';
  const isConnecting = chatConnectionState === 'connecting';
  const { channels, isLoading, isInitialFetching, isFetchingNextPage, fetchNextChannelList } =
    useChatChannels(isConnected);

  return (
    <ChatListContext.Provider
      value={{
        channels,
        isLoading,
        isInitialFetching,
        isFetchingNextPage,
        fetchNextChannelList,
        chatConnectionState,
        isConnected,
        isConnecting,
        isConnectionError: !isConnected && !isConnecting,
        connectChat,
        disconnectChat,
      }}
    >
      {children}
    </ChatListContext.Provider>
  );
}
