/** There is no such chat, or the user isn't in it any more. */
export class MissingChannelError extends Error {
  override name = 'MissingChannelError';
}

export type ServiceUser = {
  readonly userId: string;
  readonly nickname: string;
  readonly profileUrl: string;
};

export type ServiceMessage = {
  readonly messageId: number;
  /** Milliseconds since the epoch. */
  readonly createdAt: number;
  /** "other" for what no user has written, such as the service's own announcements. */
  readonly kind: 'user' | 'other';
  readonly text: string;
  readonly sender?: ServiceUser;
  readonly sendingStatus?: string;
  /** What its sender's app has called it. */
  readonly requestId?: string;
};

/** A list that the service hands out in batches. */
export type ServicePages<Item> = {
  readonly hasMore: boolean;
  next: () => Promise<Item[]>;
};

/** A private chat. What is read from it follows `refresh` and what the service reports. */
export type ServiceChannel = {
  readonly url: string;
  /** Text that the app's server keeps with the channel. */
  readonly data: string;
  readonly creator?: ServiceUser;
  readonly members: readonly ServiceUser[];
  readonly memberCount: number;
  readonly createdAt: number;
  readonly lastMessage?: ServiceMessage;
  readonly unreadMessageCount: number;
  /** From the newest message on backwards; within a batch the oldest stands first. */
  previousMessages: (batchSize: number) => ServicePages<ServiceMessage>;
  sendUserMessage: (text: string, requestId: string) => Promise<ServiceMessage>;
  markAsRead: () => Promise<void>;
  leave: () => Promise<void>;
  refresh: () => Promise<void>;
};

export type ChannelEvents = {
  onChannelChanged?: (channel: ServiceChannel) => void;
  onChannelDeleted?: (channelUrl: string) => void;
  onChannelHidden?: (channel: ServiceChannel) => void;
  onMessageReceived?: (channel: ServiceChannel, message: ServiceMessage) => void;
  onUserJoined?: (channel: ServiceChannel, user: ServiceUser) => void;
  onUserLeft?: (channel: ServiceChannel, user: ServiceUser) => void;
};

export type ConnectionEvents = {
  onConnected?: (userId: string) => void;
  onReconnectStarted?: () => void;
  onReconnectSucceeded?: () => void;
  onReconnectFailed?: () => void;
  onDisconnected?: (userId: string) => void;
};

export type UserInfo = { nickname?: string; profileUrl?: string };

/** What the service asks for beside the user's id, where it does; read anew for each connection. */
export type GetAccessToken = () => Promise<string | undefined>;

/** The hosted service through which people chat. Before the first `connect` it knows nobody. */
export type ChatService = {
  readonly currentUser?: ServiceUser;
  readonly connectionState: 'connecting' | 'open' | 'closed';
  connect: (userId: string) => Promise<void>;
  /** Answers whether a reconnection has begun. */
  reconnect: () => boolean;
  disconnect: () => Promise<void>;
  /** Fails with a `MissingChannelError` where the user is in no such chat. */
  getChannel: (url: string) => Promise<ServiceChannel>;
  /** The user's channels, that with the latest message first. */
  myChannels: (batchSize: number) => ServicePages<ServiceChannel>;
  getTotalUnreadMessageCount: () => Promise<number>;
  /** One set of events for each key; a new one takes the place of the last. */
  addChannelEvents: (key: string, events: ChannelEvents) => void;
  removeChannelEvents: (key: string) => void;
  removeAllChannelEvents: () => void;
  addConnectionEvents: (key: string, events: ConnectionEvents) => void;
  removeConnectionEvents: (key: string) => void;
  removeAllConnectionEvents: () => void;
  setForegroundState: () => void;
  setBackgroundState: () => void;
  updateCurrentUserInfo: (info: UserInfo) => Promise<ServiceUser>;
};
