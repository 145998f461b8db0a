import type { ChatChannel } from './ChatChannel';
import { extractTrailingNumber } from './text';

export type PartnerUser = { userId?: number; profileId?: number; nickname?: string };

const toNumber = (id: unknown) => Number(id) || undefined;

/** The other one in the chat, as far as its channel tells. */
export function getPartnerUser(channel?: ChatChannel): PartnerUser {
  const { partnerUser, partnerOriginalUser } = channel ?? {};
  const chatUserId = partnerUser?.id ?? partnerOriginalUser?.userId ?? '';
  return {
    userId: toNumber(extractTrailingNumber(chatUserId)),
    profileId: toNumber(partnerOriginalUser?.profileId ?? partnerUser?.id),
    nickname: partnerUser?.name || partnerOriginalUser?.nickname,
  };
}
