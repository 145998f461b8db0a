/** There is no such chat, or the user isn't in it any more. Whatever is done to it fails like this. */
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

/** One batch of a long list. */
export type ServicePage<Item> = {
  readonly items: readonly Item[];
  /** The batch that follows, as often as it is asked for: a failure loses no place. Absent at the end. */
  readonly loadNext?: () => Promise<ServicePage<Item>>;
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
  loadMessages: (batchSize: number) => Promise<ServicePage<ServiceMessage>>;
  sendUserMessage: (text: string, requestId: string) => Promise<ServiceMessage>;
  markAsRead: () => Promise<void>;
  leave: () => Promise<void>;
  refresh: () => Promise<void>;
};

export type ChannelEvents = {
  onChannelChanged?: (channel: ServiceChannel) => void;
  onMessageReceived?: (channel: ServiceChannel, message: ServiceMessage) => void;
  onUserLeft?: (channel: ServiceChannel, user: ServiceUser) => void;
};

export type ConnectionEvents = {
  onConnected?: () => void;
  onReconnectStarted?: () => void;
  onReconnectSucceeded?: () => void;
  /** The service has given up, and stays closed until somebody connects. */
  onReconnectFailed?: () => void;
  onDisconnected?: () => void;
};

/** Ends what has returned it. */
export type Stop = () => void;

/** What the service asks for beside the user's id, where it does. `isRefused`: the last one is no good. */
export type GetAccessToken = (of: { isRefused: boolean }) => Promise<string | undefined>;

/** The hosted service through which people chat. Before the first `connect` it knows nobody. */
export type ChatService = {
  readonly currentUser?: ServiceUser;
  readonly connectionState: 'connecting' | 'open' | 'closed';
  /** Also where the service has given up reconnecting; not while it does that by itself. */
  connect: (userId: string) => Promise<void>;
  /** Answers whether a reconnection has begun. */
  reconnect: () => boolean;
  disconnect: () => Promise<void>;
  /** As the service has it now. */
  getChannel: (url: string) => Promise<ServiceChannel>;
  /** The user's channels, that with the latest message first. */
  loadChannels: (batchSize: number) => Promise<ServicePage<ServiceChannel>>;
  getTotalUnreadMessageCount: () => Promise<number>;
  watchChannels: (events: ChannelEvents) => Stop;
  watchConnection: (events: ConnectionEvents) => Stop;
  setForegroundState: () => void;
  /** The connection closes, once there is one, and no event tells of it. */
  setBackgroundState: () => void;
};
