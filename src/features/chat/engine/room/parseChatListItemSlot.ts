import { translate } from '@/core/i18n';

import type { SendBirdChatChannel } from '../client/SendBirdChatChannel';
import { timeAgo } from './dateTexts';

function getLatestMessage(
  { lastMessage, createdAt }: SendBirdChatChannel,
  isDisconnected: boolean,
) {
  if (isDisconnected) return translate('대화 종료.t');
  if (lastMessage?.type === 'open') return translate('대화가 가능해요.t');
  if (lastMessage?.type === 'body' && lastMessage.content) return lastMessage.content;
  return `${timeAgo(createdAt)} ${translate('연결되었어요.t')}`;
}

/** What a list shows of a chat. */
export function parseChatListItemSlot(channel: SendBirdChatChannel) {
  const { partnerUser, partnerOriginalUser, likeCategory, memberCount } = channel;
  const isDisconnected = memberCount < 2;
  return {
    isDisconnected,
    latestMessage: getLatestMessage(channel, isDisconnected),
    likeCategory,
    nickname: partnerUser?.name || partnerOriginalUser?.nickname || '',
    profileId: partnerOriginalUser?.profileId,
  };
}
