import type { SendBirdChatChannel } from '../client/SendBirdChatChannel';

export type PartnerUser = { profileId?: number; nickname?: string };

/** The other one in the chat, as far as its channel tells. */
export function getPartnerUser(channel?: SendBirdChatChannel): PartnerUser {
  const { partnerUser, partnerOriginalUser } = channel ?? {};
  const id = partnerOriginalUser?.profileId ?? partnerUser?.id;
  return {
    profileId: id ? Number(id) : undefined,
    nickname: partnerUser?.name || partnerOriginalUser?.nickname,
  };
}
