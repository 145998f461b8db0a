import { createContext, useContext, useState } from 'react';
import type { PropsWithChildren } from 'react';

import type { ApiClient } from '@/core/api';
import { ChatSessionContext } from '@/core/chat/useChatSession';
import type { ChatSession } from '@/core/chat/useChatSession';

import { createDefaultConnectionApis } from './connectionApis';
import type { ConnectionApis, ConnectionApiUrls } from './connectionApis';

export const ChatClientType = { SENDBIRD: 'sendbird' } as const;

export type ChatClientConfig = {
  type: (typeof ChatClientType)[keyof typeof ChatClientType];
  /** The chat service's application; each market has its own. */
  apiKey: string;
};

type ChatGlobal = {
  /** The user as the chat service knows them; empty while nobody is signed in. */
  userId: string;
  chatClientConfig: ChatClientConfig;
  connectionApis: ConnectionApis;
};

const ChatGlobalContext = createContext<ChatGlobal | undefined>(undefined);

export function useChatGlobalContext(): ChatGlobal {
  const chat = useContext(ChatGlobalContext);
  if (!chat) throw new Error('useChatGlobalContext must be used within ChatGlobalProvider');
  return chat;
}

type ChatGlobalProviderProps = PropsWithChildren<{
  apiClient: ApiClient;
  chatClientConfig: ChatClientConfig;
  apiUrls: ConnectionApiUrls;
  userIdPrefix?: string;
}>;

/** Holds who chats. No screen opens a connection to the chat service yet, so none has to be closed. */
export function ChatGlobalProvider({
  apiClient,
  chatClientConfig,
  apiUrls,
  userIdPrefix = '',
  children,
}: ChatGlobalProviderProps) {
  const [userId, setUserId] = useState('');
  const session: ChatSession = {
    setChatUserId: (id) => setUserId(`${userIdPrefix}${id}`),
    disconnectChat: async () => setUserId(''),
  };
  const connectionApis = createDefaultConnectionApis(apiClient, apiUrls);
  return (
    <ChatSessionContext.Provider value={session}>
      <ChatGlobalContext.Provider value={{ userId, chatClientConfig, connectionApis }}>
        {children}
      </ChatGlobalContext.Provider>
    </ChatSessionContext.Provider>
  );
}
