import { createContext, useContext } from 'react';

import type { ChatChannel } from '../service/ChatChannel';
import type { ChatConnectionState } from '../service/ChatClient';

export type ChatListState = {
  channels: ChatChannel[];
  isLoading: boolean;
  isInitialFetching: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  /** Nobody can tell yet which chats there are. */
  isLoadingError: boolean;
  fetchNextChannelList: () => Promise<void>;
  /** A failure leaves the list as it is and reaches the caller. */
  resetAndRefetchFirstPage: () => Promise<void>;
  chatConnectionState?: ChatConnectionState;
  isConnected: boolean;
  isConnecting: boolean;
  isConnectionError: boolean;
  /** Connects, and loads the list if that has failed. */
  retry: () => Promise<void>;
  disconnectChat: () => void;
};

export const ChatListContext = createContext<ChatListState | undefined>(undefined);

export function useChatListContext(): ChatListState {
  const list = useContext(ChatListContext);
  if (!list) throw new Error('useChatListContext must be used within a ChatListProvider');
  return list;
}
