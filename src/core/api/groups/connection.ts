import type { HttpCalls } from '../HttpCalls';
import type { ApiBody } from '../records/common';

type ConnectionOpening = { chatServerUrl: string; connectionId: number; targetProfileId: number };

const path = 'api/mirvo/relation/v1/connection';

export const getConnectionData = (client: HttpCalls) => ({
  putConnection: (body: ConnectionOpening) => client.put<ApiBody<{ useType?: string }>>(path, body),
  /** The address of a chat channel may hold "/" and ":", and has to stay one segment of the path. */
  getChatStatus: (channelUrl: string) =>
    client.get<ApiBody<{ status: string }>>(
      `${path}/${encodeURIComponent(channelUrl)}/chat-status`,
    ),
});
