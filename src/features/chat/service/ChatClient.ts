import { createChatService } from '@/platform/chat-service';
import type { ChatServiceOptions } from '@/platform/chat-service';
import type {
  ChatService,
  ConnectionEvents,
  ServiceChannel,
  ServicePage,
  Stop,
} from '@/platform/chat-service/types';

import { ChatChannel } from './ChatChannel';
import { convertChatMessage } from './chatMessage';
import type { ChatMessage } from './chatMessage';

export type ChatConnectionState = 'connecting' | 'connected' | 'disconnected';

type ChannelEvents = {
  onChannelChanged?: (channel: ChatChannel) => void;
  onMessageReceived?: (channel: ChatChannel, message: ChatMessage) => void;
  /** With the chat user id of who has left. */
  onUserLeft?: (channel: ChatChannel, userId: string) => void;
};

/** Some of the user's chats, that with the latest message first. */
export type ChannelPage = {
  channels: ChatChannel[];
  /** Absent once all are known. */
  loadNext?: () => Promise<ChannelPage>;
};

const CHANNEL_BATCH = 20;

const connectionStates = {
  connecting: 'connecting',
  open: 'connected',
  closed: 'disconnected',
} as const;

/** The one way of the app to the chat service; hands out the app's own records instead of the service's. */
export class ChatClient {
  private readonly service: ChatService;

  constructor(applicationId: string, options?: ChatServiceOptions) {
    this.service = createChatService(applicationId, options);
  }

  /** Chat user id; empty while nobody has connected. */
  get currentUserId(): string {
    return this.service.currentUser?.userId ?? '';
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

  /** The first chats; each page leads to the next. */
  async loadChannels(): Promise<ChannelPage> {
    return this.wrapPage(await this.service.loadChannels(CHANNEL_BATCH));
  }

  getUnreadMessageCount(): Promise<number> {
    return this.service.getTotalUnreadMessageCount();
  }

  watchChannels({ onChannelChanged, onMessageReceived, onUserLeft }: ChannelEvents): Stop {
    return this.service.watchChannels({
      onChannelChanged: (channel) => onChannelChanged?.(this.wrap(channel)),
      onMessageReceived: (channel, message) =>
        onMessageReceived?.(this.wrap(channel), convertChatMessage(message)),
      onUserLeft: (channel, { userId }) => onUserLeft?.(this.wrap(channel), userId),
    });
  }

  watchConnection(events: ConnectionEvents): Stop {
    return this.service.watchConnection(events);
  }

  setForegroundState(): void {
    this.service.setForegroundState();
  }

  setBackgroundState(): void {
    this.service.setBackgroundState();
  }

  private wrap(channel: ServiceChannel) {
    return new ChatChannel(channel, this.currentUserId);
  }

  private wrapPage({ items, loadNext }: ServicePage<ServiceChannel>): ChannelPage {
    return {
      channels: items.map((channel) => this.wrap(channel)),
      loadNext: loadNext && (async () => this.wrapPage(await loadNext())),
    };
  }
}
