import type { BubbleCorner } from '@/ui/components/chat';

import type { ChatMessage, ChatMessageState, ChatMessageType } from '../../service/chatMessage';
import type { GroupedChatMessage } from './groupMessages';

/** An entry of the room's list: a message, or one that the app adds for display only. */
export type ChatListMessage = Omit<GroupedChatMessage, 'type' | 'state'> & {
  type: ChatMessageType | 'deletedNotice';
  state: ChatMessageState | 'read';
};

export type Neighbours = {
  /** The next older entry. */
  prevMessage?: ChatListMessage;
  /** The next newer entry. */
  nextMessage?: ChatListMessage;
  /** Whether the entry carries on what that neighbour says. */
  isPrevContinuous: boolean;
  isNextContinuous: boolean;
};

const isContinued = (older?: ChatListMessage, newer?: ChatListMessage) =>
  older !== undefined &&
  newer?.senderUserId === older.senderUserId &&
  !older.shouldShowTime &&
  !older.shouldShowDate;

/** Entries stand newest first. */
export function findNeighbours(items: readonly ChatListMessage[], index: number): Neighbours {
  const item = items[index];
  const prevMessage = items[index + 1];
  const nextMessage = items[index - 1];
  return {
    prevMessage,
    nextMessage,
    isPrevContinuous: isContinued(prevMessage, item),
    isNextContinuous: isContinued(item, nextMessage),
  };
}

/** The sharp corners of a bubble: where it joins its neighbours, and where a speaker begins. */
export function findSharpCorners(
  isMy: boolean,
  { isPrevContinuous, isNextContinuous }: Pick<Neighbours, 'isPrevContinuous' | 'isNextContinuous'>,
): BubbleCorner[] {
  const side = isMy ? 'right' : 'left';
  const isBottomSharp = isNextContinuous || !isPrevContinuous;
  return [
    ...(isPrevContinuous ? [`${side}-top` as const] : []),
    ...(isBottomSharp ? [`${side}-bottom` as const] : []),
  ];
}

/** How many texts each side has written; a like's own message counts for neither. */
export function countTexts(messages: readonly ChatMessage[], userId?: string, likeMessage = '') {
  const texts = messages.filter(({ type }) => type === 'body');
  const mine = texts.filter(({ senderUserId }) => senderUserId === userId).length;
  const likeTexts = likeMessage === '' ? 0 : 1;
  return { mine: mine - likeTexts, partners: texts.length - mine - likeTexts };
}
