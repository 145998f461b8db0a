import { createChatService } from '@/platform/chat-service';
import type { ChatServiceOptions } from '@/platform/chat-service';
import type {
  ChatService,
  ConnectionEvents,
  ServiceChannel,
  ServicePages,
  ServiceUser,
  UserInfo,
} from '@/platform/chat-service/types';

import { ChatChannel } from './ChatChannel';
import { convertChatMessage } from './chatMessage';
import type { ChatMessage } from './chatMessage';
import { ChatUser } from './ChatUser';

class ChatClientError extends Error {
  override name = 'ChatClientError';
}

export type ChatConnectionState = 'connecting' | 'connected' | 'disconnected';

export type ChannelHandlers = {
  onChannelChanged?: (channel: ChatChannel) => void;
  onChannelDeleted?: (channelUrl: string) => void;
  onChannelHidden?: (channel: ChatChannel) => void;
  onMessageReceived?: (channel: ChatChannel, message: ChatMessage) => void;
  onUserJoined?: (channel: ChatChannel, user: ChatUser) => void;
  onUserLeft?: (channel: ChatChannel, user: ChatUser) => void;
};

export type ChannelPage = { channels: ChatChannel[]; hasMore: boolean };

const channelBatch = 20;

const connectionStates = {
  connecting: 'connecting',
  open: 'connected',
  closed: 'disconnected',
} as const;

/** The one way of the app to the chat service; hands out the app's own records instead of the service's. */
export class ChatClient {
  private readonly service: ChatService;
  private channelPages?: ServicePages<ServiceChannel>;

  constructor(applicationId: string, options?: ChatServiceOptions) {
    this.service = createChatService(applicationId, options);
  }

  get currentUser(): ServiceUser | undefined {
    return this.service.currentUser;
  }

  get currentUserId(): string {
    return this.currentUser?.userId ?? '';
  }

  get connectionState(): ChatConnectionState {
    return connectionStates[this.service.connectionState];
  }

  connect({ userId }: { userId: string }): Promise<void> {
    return this.service.connect(userId);
  }

  /** Answers whether the service has begun to reconnect. */
  reconnect(): boolean {
    return this.service.reconnect();
  }

  disconnect(): Promise<void> {
    return this.service.disconnect();
  }

  async getChannel(channelUrl: string): Promise<ChatChannel> {
    return this.wrap(await this.service.getChannel(channelUrl));
  }

  /** A page of the user's chats; without `isMore` it begins at the first. All callers share one place. */
  async getChannelList({ isMore }: { isMore: boolean }): Promise<ChannelPage> {
    if (!this.channelPages || !isMore) this.channelPages = this.service.myChannels(channelBatch);
    const pages = this.channelPages;
    if (!pages.hasMore) throw new ChatClientError('channel list no longer exists.');
    const channels = await pages.next();
    return { channels: channels.map((channel) => this.wrap(channel)), hasMore: pages.hasMore };
  }

  getUnreadMessageCount(): Promise<number> {
    return this.service.getTotalUnreadMessageCount();
  }

  addChannelEventHandler(key: string, handlers: ChannelHandlers): void {
    const wrap = (channel: ServiceChannel) => this.wrap(channel);
    this.service.addChannelEvents(key, {
      onChannelChanged: (channel) => handlers.onChannelChanged?.(wrap(channel)),
      onChannelDeleted: (channelUrl) => handlers.onChannelDeleted?.(channelUrl),
      onChannelHidden: (channel) => handlers.onChannelHidden?.(wrap(channel)),
      onMessageReceived: (channel, message) =>
        handlers.onMessageReceived?.(wrap(channel), convertChatMessage(message)),
      onUserJoined: (channel, user) => handlers.onUserJoined?.(wrap(channel), new ChatUser(user)),
      onUserLeft: (channel, user) => handlers.onUserLeft?.(wrap(channel), new ChatUser(user)),
    });
  }

  removeChannelEventHandler(key: string): void {
    this.service.removeChannelEvents(key);
  }

  removeAllChannelEventHandler(): void {
    this.service.removeAllChannelEvents();
  }

  addConnectionEventHandler(key: string, handlers: ConnectionEvents): void {
    this.service.addConnectionEvents(key, handlers);
  }

  removeConnectionEventHandler(key: string): void {
    this.service.removeConnectionEvents(key);
  }

  removeAllConnectionEventHandler(): void {
    this.service.removeAllConnectionEvents();
  }

  setForegroundState(): void {
    this.service.setForegroundState();
  }

  setBackgroundState(): void {
    this.service.setBackgroundState();
  }

  updateCurrentUserInfo(info: UserInfo): Promise<ServiceUser> {
    return this.service.updateCurrentUserInfo(info);
  }

  private wrap(channel: ServiceChannel) {
    return new ChatChannel(channel, this.currentUserId);
  }
}
