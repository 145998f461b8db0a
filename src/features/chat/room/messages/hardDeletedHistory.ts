import type { ChatChannel } from '../../service/ChatChannel';
import type { ChatListMessage } from './listMessages';

export type HistoryContext = {
  channel?: ChatChannel;
  isAllMessagesLoaded: boolean;
  userId?: string;
};

type HardDeleteContext = HistoryContext & { showNotice?: boolean };

const blank = { content: '', shouldShowTime: false, shouldShowDate: false } as const;

const makeNotice = (createdAt: number): ChatListMessage => ({
  ...blank,
  id: '__hard_delete_notice__',
  type: 'deletedNotice',
  state: 'read',
  senderType: 'admin',
  isMy: false,
  createdAt,
});

const makeOpening = (createdAt: number, userId?: string): ChatListMessage => ({
  ...blank,
  id: '__hard_delete_open__',
  type: 'open',
  state: 'read',
  senderUserId: userId,
  senderType: 'user',
  isMy: true,
  createdAt,
});

/**
 * Old messages vanish from the chat service. Where the beginning of a chat is gone, the greeting that
 * stood there comes back to the top, with a word on what is missing. Messages stand newest first.
 */
export function injectHardDeleteNotice(
  messages: readonly ChatListMessage[],
  { channel, isAllMessagesLoaded, userId, showNotice = true }: HardDeleteContext,
): readonly ChatListMessage[] {
  const isComplete = messages.some(({ type }) => type === 'connected');
  if (!channel || !isAllMessagesLoaded || isComplete) return messages;

  const opening = messages.find(({ type, isMy }) => type === 'open' && isMy);
  return [
    ...messages.filter((message) => message !== opening),
    ...(showNotice ? [makeNotice(channel.createdAt)] : []),
    opening ?? makeOpening(channel.createdAt, userId),
  ];
}
