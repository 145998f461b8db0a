import type { ConnectionRecord } from '@/core/api/records/relation';

import type { ChatMessage } from '../client/convertChatMessage';
import { ConnectionRewardType, ConnectionUserType } from './connectionTypes';

/** The server's values that the decision looks for. */
export type NoticeRules = {
  rewardTypes: { MALICE_USER_REWARD: string };
  connectionTypes: { UN_CONSUMED: string };
};

const defaultNoticeRules: NoticeRules = {
  rewardTypes: { MALICE_USER_REWARD: ConnectionRewardType.MALICE_USER_REWARD },
  connectionTypes: { UN_CONSUMED: ConnectionUserType.UN_CONSUMED },
};

type NoticeKind = 'refundLongNoChat' | 'refundMalicious' | 'refundNoReply' | 'leave';

type NoticeFlags = {
  isRefetchingConnection: boolean;
  isChatRoomDisconnected: boolean;
  isChatRoomOpenedByMe: boolean;
  isRewarded: boolean;
  isRefundable: boolean;
  rewardType?: string;
  shouldShowLongNoChat: boolean;
};

export type NoticeDecision = {
  /** Empty while the connection is being asked for again. */
  shouldRender: Partial<Record<NoticeKind, boolean>>;
  flags: NoticeFlags;
};

const REPLY_TIME_MS = 48 * 60 * 60 * 1000;

/** Whether the partner has hardly answered since I opened the chat. Messages stand newest first. */
export function hasHardlyAnswered(messages: readonly ChatMessage[], userId?: string): boolean {
  const opening = messages.find(
    ({ type, senderUserId }) => type === 'open' && userId !== undefined && senderUserId === userId,
  );
  if (!opening) return false;
  const deadline = opening.createdAt + REPLY_TIME_MS;
  const replies = messages.filter(
    ({ type, senderUserId }) => type === 'body' && senderUserId !== userId,
  );
  return replies.length <= 1 && replies.every(({ createdAt }) => createdAt <= deadline);
}

type Room = Pick<
  NoticeFlags,
  'isRefetchingConnection' | 'isChatRoomDisconnected' | 'isChatRoomOpenedByMe'
> & { connection?: ConnectionRecord; messages: readonly ChatMessage[]; userId?: string };

/** Which refund or farewell the room offers under its newest message. */
export function decideNotice(
  { connection, messages, userId, ...room }: Room,
  { rewardTypes, connectionTypes }: NoticeRules = defaultNoticeRules,
): NoticeDecision {
  const { isRefetchingConnection, isChatRoomDisconnected: isEnded, isChatRoomOpenedByMe } = room;
  const { type, isRewardable = false, isRefundable = false } = connection?.reward ?? {};
  const isRewarded = connection?.isRewarded ?? false;
  const shouldShowLongNoChat = hasHardlyAnswered(messages, userId);
  const hasNobodyPaid =
    connection?.userType === connectionTypes.UN_CONSUMED &&
    connection.targetUserType === connectionTypes.UN_CONSUMED;

  const refundMalicious =
    isEnded &&
    (isChatRoomOpenedByMe || hasNobodyPaid) &&
    type === rewardTypes.MALICE_USER_REWARD &&
    isRewarded;
  const refundNoReply = isEnded && isChatRoomOpenedByMe && isRewardable;

  return {
    shouldRender: isRefetchingConnection
      ? {}
      : {
          refundLongNoChat:
            !isEnded && isChatRoomOpenedByMe && isRefundable && shouldShowLongNoChat,
          refundMalicious,
          refundNoReply,
          leave: isEnded && !refundMalicious && !refundNoReply,
        },
    flags: {
      ...room,
      isRewarded,
      isRefundable,
      rewardType: type ?? undefined,
      shouldShowLongNoChat,
    },
  };
}
