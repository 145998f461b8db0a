import { MissingChannelError } from '@/platform/chat-service/types';
import type { ServiceChannel, ServiceMessage, ServicePage } from '@/platform/chat-service/types';

import { ChatChannelState, convertChatChannelData } from './channelData';
import type { ChatChannelData, ChatLikeCategory } from './channelData';
import { convertChatMessage, toMessageText } from './chatMessage';
import type { ChatMessage } from './chatMessage';
import { extractTrailingNumber } from './text';

/** The other one in the chat, as far as its channel tells. */
export type ChatPartner = { userId?: number; profileId?: number; nickname?: string };

/** Messages that users wrote, newest first. */
export type MessagePage = {
  messages: ChatMessage[];
  /** Absent once the history is complete. */
  loadOlder?: () => Promise<MessagePage>;
};

const MESSAGE_BATCH = 50;

const firstNumber = (text: string) => Number(/\d+/.exec(text)?.[0] ?? Number.NaN);

const toNumber = (id: unknown) => Number(id) || undefined;

/** The service's own announcements are left out, and may fill whole batches: those are skipped. */
async function toMessagePage({
  items,
  loadNext,
}: ServicePage<ServiceMessage>): Promise<MessagePage> {
  const messages = items.map(convertChatMessage).filter(({ senderType }) => senderType === 'user');
  const loadOlder = loadNext && (async () => toMessagePage(await loadNext()));
  return messages.length === 0 && loadOlder
    ? loadOlder()
    : { messages: messages.reverse(), loadOlder };
}

/**
 * One chat as a user sees it. `data` stays as it was when this was made; what is read from the service
 * follows `refresh`.
 */
export class ChatChannel {
  readonly data?: ChatChannelData;

  constructor(
    readonly channel: ServiceChannel,
    /** Chat user id of the one who looks at the chat. */
    readonly userId: string,
  ) {
    this.data = convertChatChannelData(channel.data);
  }

  get url(): string {
    return this.channel.url;
  }

  get state(): ChatChannelState {
    return this.data?.state ?? ChatChannelState.CONNECTED;
  }

  get likeCategory(): ChatLikeCategory {
    return this.data?.likeCategory ?? 'like';
  }

  get likeDirection(): 'sent' | 'received' {
    const ownId = extractTrailingNumber(this.userId);
    return ownId !== null && this.data?.sendLikeUserId === ownId ? 'sent' : 'received';
  }

  /** Whoever has left the chat is known from what the app's server has written into it. */
  get partner(): ChatPartner {
    if (!this.userId) return {};
    const ownNumber = firstNumber(this.userId);
    const member = this.channel.members.find(({ userId }) => userId !== this.userId);
    const known = this.data?.users?.find(
      ({ userId }) => userId && firstNumber(userId) !== ownNumber,
    );
    return {
      userId: toNumber(extractTrailingNumber(member?.userId ?? known?.userId ?? '')),
      profileId: toNumber(known?.profileId ?? member?.userId),
      nickname: member?.nickname || known?.nickname,
    };
  }

  /** 2 while both are in the chat. */
  get memberCount(): number {
    return this.channel.memberCount;
  }

  get createdAt(): number {
    return this.channel.createdAt;
  }

  get lastMessage(): ChatMessage | undefined {
    return this.channel.lastMessage && convertChatMessage(this.channel.lastMessage);
  }

  get unreadMessageCount(): number {
    return this.channel.unreadMessageCount;
  }

  /** The newest messages; each page leads to the one before it. */
  async loadMessages(): Promise<MessagePage> {
    return toMessagePage(await this.channel.loadMessages(MESSAGE_BATCH));
  }

  /** Gives the message as the service has taken it; it keeps the name that the app has given it. */
  async sendMessage({ text, requestId }: { text: string; requestId: string }) {
    return convertChatMessage(await this.channel.sendUserMessage(toMessageText(text), requestId));
  }

  markAsRead(): Promise<void> {
    return this.channel.markAsRead();
  }

  /** Who is out already has left. */
  async leave(): Promise<void> {
    try {
      await this.channel.leave();
    } catch (error) {
      if (!(error instanceof MissingChannelError)) throw error;
    }
  }

  refresh(): Promise<void> {
    return this.channel.refresh();
  }
}
