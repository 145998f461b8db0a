import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo, useState } from 'react';
import type { PropsWithChildren } from 'react';

import { createQueryKey, useDataSource } from '@/core/api';
import { ChatSessionContext } from '@/core/chat/useChatSession';
import { envConfig } from '@/core/config/envConfig';
import { useCountry } from '@/core/market';
import { gatewayQuery } from '@/core/session';

import { ChatHomeContext } from './chatHome';
import type { ChatClientPlace } from './chatHome';

const RENEWAL_PAUSE_MS = 60_000;

/** Holds who chats, and the way to the market's chat service. */
export function ChatProvider({ children }: PropsWithChildren) {
  const { apiClient } = useDataSource();
  const { selectByCountry } = useCountry();
  const cache = useQueryClient();
  const [userId, setUserId] = useState<string>();
  const applicationId =
    selectByCountry({ KR: envConfig.SENDBIRD_APP_ID, JP: envConfig.SENDBIRD_APP_ID_JP }) ?? '';

  // Identity counts: a new place means a new client, and the old one's connection would be lost.
  const clientPlace = useMemo<ChatClientPlace>(
    () => ({
      applicationId,
      options: {
        url: envConfig.CHAT_SERVICE_URL,
        calls: {
          get: (url) => apiClient.get(url),
          // The chat sees to its own messages.
          post: (url, body) => apiClient.post(url, body, { lostAnswer: 'repeat' }),
        },
        getAccessToken: async ({ isRefused }) => {
          // The answer at hand may be as old as the app's start. Where new ones are refused too, asking
          // at every attempt to connect would only burden the server.
          const query = gatewayQuery(apiClient);
          const gateway = isRefused
            ? await cache.fetchQuery({ ...query, staleTime: RENEWAL_PAUSE_MS })
            : await cache.ensureQueryData(query);
          return gateway.data.chatAccessToken;
        },
      },
    }),
    [applicationId, apiClient, cache],
  );
  useEffect(() => () => void clientPlace.connection?.disconnect(), [clientPlace]);

  const [setChatUserId] = useState(() => (id: number | string) => setUserId(String(id)));
  /** A count that fails stays, and follows with the next poll. */
  const refreshUnreadCount = async () => {
    const { data } = await apiClient.connection.getUnreadMessages(true);
    cache.setQueryData(createQueryKey('ChatUnreadCount', userId), data.count);
  };

  return (
    <ChatSessionContext
      value={{
        setChatUserId,
        disconnectChat: async () => void clientPlace.connection?.disconnect(),
        refreshUnreadCount: () => void refreshUnreadCount().catch(() => undefined),
      }}
    >
      <ChatHomeContext value={{ userId, clientPlace }}>{children}</ChatHomeContext>
    </ChatSessionContext>
  );
}
