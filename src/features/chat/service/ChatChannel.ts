import type { ServiceChannel, ServiceMessage, ServicePages } from '@/platform/chat-service/types';

import { ChatChannelState, convertChatChannelData } from './channelData';
import type { ChannelDataId, ChatChannelData, ChatLikeCategory } from './channelData';
import { convertChatMessage, toMessageText } from './chatMessage';
import type { ChatMessage } from './chatMessage';
import { ChatUser } from './ChatUser';
import { extractTrailingNumber } from './text';

class ChatChannelError extends Error {
  override name = 'ChatChannelError';
}

const messageBatch = 50;

const firstNumber = (text: string) => Number(/\d+/.exec(text)?.[0] ?? Number.NaN);

/**
 * One chat as a user sees it. `data` stays as it was when this was made; what is read from the service
 * follows `refresh`.
 */
export class ChatChannel {
  readonly data?: ChatChannelData;
  private messagePages?: ServicePages<ServiceMessage>;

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

  get partnerUser(): ChatUser | undefined {
    if (!this.userId) return undefined;
    const partner = this.channel.members.find(({ userId }) => userId !== this.userId);
    return partner && new ChatUser(partner);
  }

  get likeDirection(): 'sent' | 'received' {
    const ownId = extractTrailingNumber(this.userId);
    return ownId !== null && this.data?.sendLikeUserId === ownId ? 'sent' : 'received';
  }

  /** The partner as the app's server knows them; still there when they have left the chat. */
  get partnerOriginalUser():
    { userId?: string; profileId?: ChannelDataId; nickname?: string } | undefined {
    if (!this.userId) return undefined;
    const ownNumber = firstNumber(this.userId);
    const partner = this.data?.users?.find(
      ({ userId }) => userId && firstNumber(userId) !== ownNumber,
    );
    return (
      partner && {
        userId: partner.userId,
        profileId: partner.profileId,
        nickname: partner.nickname,
      }
    );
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

  get hasPreviousMessages(): boolean {
    return this.messagePages?.hasMore ?? false;
  }

  get unreadMessageCount(): number {
    return this.channel.unreadMessageCount;
  }

  /** A page of messages that users wrote, the oldest first. Without `isMore` it begins at the newest. */
  async getMessageList({ isMore }: { isMore: boolean }): Promise<ChatMessage[]> {
    if (!this.messagePages || !isMore) {
      this.messagePages = this.channel.previousMessages(messageBatch);
    }
    if (!this.messagePages.hasMore) throw new ChatChannelError('message list no longer exists.');
    const messages = await this.messagePages.next();
    return messages.map(convertChatMessage).filter(({ senderType }) => senderType === 'user');
  }

  async sendMessage(of: { message: string; requestId: string }): Promise<ChatMessage> {
    const text = toMessageText(of.message);
    return convertChatMessage(await this.channel.sendUserMessage(text, of.requestId));
  }

  markAsRead(): Promise<void> {
    return this.channel.markAsRead();
  }

  leave(): Promise<void> {
    return this.channel.leave();
  }

  refresh(): Promise<void> {
    return this.channel.refresh();
  }
}
