import { profilesCore } from '../answerCores';
import type { HttpCalls } from '../HttpCalls';
import { repeatable } from '../lostAnswer';
import type { ApiBody, EmptyRecord } from '../records/common';
import type { ConnectionProfile, ConnectionRecord, UnreadMessages } from '../records/relation';

type ConnectionOpening = { chatServerUrl: string; connectionId: number; targetProfileId: number };

/** Asks back what a chat has cost that nobody answered in. */
export type RewardClaim = { chatServerUrl: string; connectionId: number };

/** How the user has opened a chat, by what their side of it says afterwards. */
const useTypes: Partial<Record<string, string>> = {
  paid_point: 'point',
  free_open_connection: 'free',
};

const path = 'api/mirvo/relation/v1/connection';

/** The address of a chat channel may hold "/" and ":", and has to stay one segment of the path. */
const pathOf = (channelUrl: string) => `${path}/${encodeURIComponent(channelUrl)}`;

/** What the app's own server knows of chats, beside the chat service. */
export const getConnectionData = (client: HttpCalls) => ({
  getConnection: (channelUrl: string) => client.get<ApiBody<ConnectionRecord>>(pathOf(channelUrl)),
  putConnection: (body: ConnectionOpening) =>
    client.put<ApiBody<{ useType?: string }>>(path, body, {
      lostAnswer: 'paid',
      lookUp: async () => {
        const { data } = await client.get<ApiBody<ConnectionRecord>>(pathOf(body.chatServerUrl));
        const useType = useTypes[data.userType];
        return useType === undefined ? undefined : { data: { useType } };
      },
    }),
  deleteConnection: (channelUrl: string, { targetProfileId }: { targetProfileId: number }) =>
    client.delete<ApiBody<EmptyRecord>>(pathOf(channelUrl), {
      params: { targetProfileId },
      data: {},
      ...repeatable,
    }),
  postConnectionReward: (claim: RewardClaim) =>
    client.post<ApiBody<EmptyRecord>>(`${path}/reward`, claim, repeatable),
  getConnectionProfiles: (profileIds: readonly number[]) =>
    client.get<ApiBody<ConnectionProfile[]>>(`${path}/profiles`, {
      core: profilesCore,
      params: { profileIds: profileIds.join(',') },
    }),
  /** With `skipCache` the server counts anew. */
  getUnreadMessages: (skipCache = false) =>
    client.get<ApiBody<UnreadMessages>>(
      `${path}/unread-messages`,
      skipCache ? { params: { skipCache } } : undefined,
    ),
  getChatStatus: (channelUrl: string) =>
    client.get<ApiBody<{ status: string }>>(`${pathOf(channelUrl)}/chat-status`),
});
