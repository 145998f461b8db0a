import type { HttpCalls } from '../HttpCalls';
import type { ApiBody, EmptyRecord } from '../records/common';

type ConnectionOpening = { chatServerUrl: string; connectionId: number; targetProfileId: number };

/** Asks back what a chat has cost that nobody answered in. */
export type RewardClaim = { chatServerUrl: string; connectionId: number };

const path = 'api/mirvo/relation/v1/connection';

export const getConnectionData = (client: HttpCalls) => ({
  putConnection: (body: ConnectionOpening) => client.put<ApiBody<{ useType?: string }>>(path, body),
  postConnectionReward: (claim: RewardClaim) =>
    client.post<ApiBody<EmptyRecord>>(`${path}/reward`, claim),
  /** The address of a chat channel may hold "/" and ":", and has to stay one segment of the path. */
  getChatStatus: (channelUrl: string) =>
    client.get<ApiBody<{ status: string }>>(
      `${path}/${encodeURIComponent(channelUrl)}/chat-status`,
    ),
});
