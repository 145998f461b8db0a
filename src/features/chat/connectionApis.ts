import type { HttpCalls } from '@/core/api/HttpCalls';
import type { ApiBody, EmptyRecord } from '@/core/api/records/common';

export type ConnectionApiUrls = Record<
  | 'getConnection'
  | 'putConnection'
  | 'postConnectionReward'
  | 'deleteChannel'
  | 'getConnectionProfiles'
  | 'getUnreadMessages',
  string
>;

type Leaving = { channelUrl: string; targetProfileId: number; leaveReason?: string };

/** What the app's own server knows of chats, beside the hosted chat service. */
export const createDefaultConnectionApis = (client: HttpCalls, urls: ConnectionApiUrls) => ({
  getConnection: (channelUrl: string) =>
    client.get<ApiBody<object>>(`${urls.getConnection}/${channelUrl}`),
  putConnection: (body: object) => client.put<ApiBody<object>>(urls.putConnection, body),
  postConnectionReward: (body: object) =>
    client.post<ApiBody<object>>(urls.postConnectionReward, body),
  deleteChannel: ({ channelUrl, targetProfileId, leaveReason }: Leaving) =>
    client.delete<ApiBody<EmptyRecord>>(
      `${urls.deleteChannel}/${channelUrl}?targetProfileId=${targetProfileId}`,
      { data: { leaveReason } },
    ),
  getConnectionProfiles: (profileIds: number[]) =>
    client.get<ApiBody<object>>(urls.getConnectionProfiles, {
      params: { profileIds: profileIds.join(',') },
    }),
  getUnreadMessages: ({ skipCache }: { skipCache?: boolean } = {}) =>
    client.get<ApiBody<{ count: number }>>(urls.getUnreadMessages, {
      params: skipCache ? { skipCache } : undefined,
    }),
});

export type ConnectionApis = ReturnType<typeof createDefaultConnectionApis>;
