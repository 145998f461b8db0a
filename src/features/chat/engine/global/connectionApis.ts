import type { HttpCalls } from '@/core/api/HttpCalls';
import type { ApiBody, EmptyRecord } from '@/core/api/records/common';
import type {
  ConnectionProfile,
  ConnectionRecord,
  UnreadMessages,
} from '@/core/api/records/relation';

type ConnectionOpening = {
  chatServerUrl: string;
  connectionId: number;
  targetProfileId: number;
};

type RewardClaim = { chatServerUrl: string; connectionId: number };

type ChannelDeletion = { chatServerUrl: string; targetProfileId: number; reason?: string };

/** What the app's own server knows of chats, beside the chat service. */
export type ConnectionApis = {
  getConnection: (of: { chatServerUrl: string }) => Promise<ApiBody<ConnectionRecord>>;
  putConnection: (opening: ConnectionOpening) => Promise<ApiBody<{ useType?: string }>>;
  postConnectionReward: (claim: RewardClaim) => Promise<ApiBody<EmptyRecord>>;
  deleteChannel: (deletion: ChannelDeletion) => Promise<ApiBody<EmptyRecord>>;
  getConnectionProfiles: (of: { profileIds: number[] }) => Promise<ApiBody<ConnectionProfile[]>>;
  getUnreadMessages: (skipCache?: boolean) => Promise<ApiBody<UnreadMessages>>;
};

export type ConnectionApiUrls = Partial<Record<keyof ConnectionApis, string>>;

const connection = '/relation/v1/connection';

const defaultUrls: Required<ConnectionApiUrls> = {
  getConnection: connection,
  putConnection: connection,
  postConnectionReward: `${connection}/reward`,
  deleteChannel: connection,
  getConnectionProfiles: `${connection}/profiles`,
  getUnreadMessages: `${connection}/unread-messages`,
};

export function createDefaultConnectionApis(
  client: HttpCalls,
  apiUrls: ConnectionApiUrls = {},
): ConnectionApis {
  const urls = { ...defaultUrls, ...apiUrls };
  return {
    getConnection: ({ chatServerUrl }) =>
      client.get(`${urls.getConnection}/${encodeURIComponent(chatServerUrl)}`),
    putConnection: (opening) => client.put(urls.putConnection, opening),
    postConnectionReward: (claim) => client.post(urls.postConnectionReward, claim),
    deleteChannel: ({ chatServerUrl, targetProfileId, reason }) =>
      client.delete(`${urls.deleteChannel}/${encodeURIComponent(chatServerUrl)}`, {
        params: { targetProfileId },
        data: { leaveReason: reason },
      }),
    getConnectionProfiles: ({ profileIds }) =>
      client.get(urls.getConnectionProfiles, { params: { profileIds: profileIds.join(',') } }),
    getUnreadMessages: (skipCache = false) =>
      client.get(urls.getUnreadMessages, skipCache ? { params: { skipCache } } : undefined),
  };
}
