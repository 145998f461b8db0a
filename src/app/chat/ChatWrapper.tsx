import type { PropsWithChildren } from 'react';

import { useDataSource } from '@/core/api';
import { envConfig } from '@/core/config/envConfig';
import { useCountry } from '@/core/market';
import { ChatGlobalProvider } from '@/features/chat/engine/global/ChatGlobalProvider';
import { ChatClientType } from '@/features/chat/engine/global/ChatHomeContext';

const connection = '/api/mirvo/relation/v1/connection';

const ZARV_CONNECTION_API_URLS = {
  getConnection: connection,
  putConnection: connection,
  postConnectionReward: `${connection}/reward`,
  deleteChannel: connection,
  getConnectionProfiles: `${connection}/profiles`,
  getUnreadMessages: `${connection}/unread-messages`,
};

/** Sets chat up for the market. */
export function ChatWrapper({ children }: PropsWithChildren) {
  const { selectByCountry } = useCountry();
  const { apiClient } = useDataSource();
  const apiKey = selectByCountry({
    KR: envConfig.SENDBIRD_APP_ID ?? '',
    JP: envConfig.SENDBIRD_APP_ID_JP ?? '',
  });
  return (
    <ChatGlobalProvider
      apiClient={apiClient}
      apiUrls={ZARV_CONNECTION_API_URLS}
      chatClientConfig={{
        type: ChatClientType.SENDBIRD,
        apiKey,
        localServiceUrl: envConfig.CHAT_SERVICE_URL,
      }}
    >
      {children}
    </ChatGlobalProvider>
  );
}
