import { useEffect, useMemo, useState } from 'react';
import type { PropsWithChildren } from 'react';

import type { HttpCalls } from '@/core/api/HttpCalls';
import { ChatSessionContext } from '@/core/chat/useChatSession';

import { ChatClientType, ChatHomeContext } from './ChatHomeContext';
import type { ChatClientConfig, ChatClientPlace } from './ChatHomeContext';
import { createDefaultConnectionApis } from './connectionApis';
import type { ConnectionApis, ConnectionApiUrls } from './connectionApis';

type ChatGlobalProviderProps = PropsWithChildren<{
  apiClient: HttpCalls;
  chatClientConfig: ChatClientConfig;
  apiUrls?: ConnectionApiUrls;
  /** Take the place of the default calls of the same name. */
  customApis?: Partial<ConnectionApis>;
  userIdPrefix?: string;
}>;

/** Holds who chats, and the ways to the chat service and to what the server knows of chats. */
export function ChatGlobalProvider({
  apiClient,
  chatClientConfig,
  apiUrls,
  customApis,
  userIdPrefix = '',
  children,
}: ChatGlobalProviderProps) {
  const [id, setId] = useState<string>();
  const { type, apiKey, localServiceUrl } = chatClientConfig;
  if (type !== ChatClientType.SENDBIRD) throw new Error('Chat client is not initialized');

  const [chat] = useState(() => ({
    setChatUserId: (next?: number | string) => setId(next?.toString()),
  }));
  // Identity counts: a new place means a new client, and the old one's connection would be lost.
  const clientPlace = useMemo<ChatClientPlace>(
    () => ({ applicationId: apiKey, options: { url: localServiceUrl, calls: apiClient } }),
    [apiKey, localServiceUrl, apiClient],
  );
  useEffect(() => () => void clientPlace.connection?.disconnect(), [clientPlace]);
  const connectionApis = { ...createDefaultConnectionApis(apiClient, apiUrls), ...customApis };

  const getUnreadMessageCountTotalFromApi = async (skipCache: boolean) => {
    try {
      return (await connectionApis.getUnreadMessages(skipCache)).data.count;
    } catch {
      return null;
    }
  };

  return (
    <ChatSessionContext.Provider
      value={{
        setChatUserId: chat.setChatUserId,
        disconnectChat: async () => void clientPlace.connection?.disconnect(),
      }}
    >
      <ChatHomeContext.Provider
        value={{
          userId: id ? `${userIdPrefix}${id}` : undefined,
          connectionApis,
          clientPlace,
          getUnreadMessageCountTotalFromApi,
          setChatUserId: chat.setChatUserId,
        }}
      >
        {children}
      </ChatHomeContext.Provider>
    </ChatSessionContext.Provider>
  );
}
