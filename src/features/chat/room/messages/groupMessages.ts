import { isSameDay } from '../../parts/dateTexts';
import type { ChatMessage } from '../../service/chatMessage';

export type GroupedChatMessage = ChatMessage & {
  isMy: boolean;
  /** Its time stands under it, or why it has none: the sender wrote nothing more within the same minute. */
  shouldShowTime: boolean;
  /** The next newer message is of another day. */
  shouldShowDate: boolean;
};

const minuteOf = (time: number) => Math.floor(time / 60_000);

/** Messages stand newest first. */
export const groupMessages = (
  messages: readonly ChatMessage[],
  userId: string | undefined,
): GroupedChatMessage[] =>
  messages.map((message, index) => {
    const newer = messages[index - 1];
    return {
      ...message,
      isMy: userId !== undefined && message.senderUserId === userId,
      shouldShowTime:
        !newer ||
        newer.state !== message.state ||
        message.state === 'failed' ||
        newer.senderUserId !== message.senderUserId ||
        minuteOf(newer.createdAt) !== minuteOf(message.createdAt),
      shouldShowDate:
        newer !== undefined && !isSameDay(new Date(newer.createdAt), new Date(message.createdAt)),
    };
  });
