import type { SendbirdChatWith, User } from '@sendbird/chat';
import type { GroupChannel, GroupChannelModule } from '@sendbird/chat/groupChannel';
import type { BaseMessage, UserMessage } from '@sendbird/chat/message';

import { createEventHandlers } from './eventHandlers';
import { MissingChannelError } from './types';
import type {
  ChatService,
  GetAccessToken,
  ServiceChannel,
  ServiceMessage,
  ServiceUser,
} from './types';

type Sdk = SendbirdChatWith<[GroupChannelModule]>;

const RESPONSE_TIMEOUT_MS = 30_000;

const connectionStates = { CONNECTING: 'connecting', OPEN: 'open', CLOSED: 'closed' } as const;

const toUser = ({ userId, nickname, profileUrl }: User): ServiceUser => ({
  userId,
  nickname,
  profileUrl,
});

function toMessage(message: BaseMessage): ServiceMessage {
  const { messageId, createdAt, message: text } = message;
  if (!message.isUserMessage()) return { messageId, createdAt, kind: 'other', text: '' };
  const { sender, sendingStatus, data }: UserMessage = message;
  return {
    messageId,
    createdAt,
    kind: 'user',
    text,
    sender: sender && toUser(sender),
    sendingStatus,
    requestId: data || undefined,
  };
}

/** The SDK changes its channels in place, so everything is read when it is asked for. */
const toChannel = (channel: GroupChannel): ServiceChannel => ({
  url: channel.url,
  get data() {
    return channel.data;
  },
  get creator() {
    return channel.creator ? toUser(channel.creator) : undefined;
  },
  get members() {
    return channel.members.map(toUser);
  },
  get memberCount() {
    return channel.memberCount;
  },
  createdAt: channel.createdAt,
  get lastMessage() {
    return channel.lastMessage ? toMessage(channel.lastMessage) : undefined;
  },
  get unreadMessageCount() {
    return channel.unreadMessageCount;
  },
  previousMessages: (limit) => {
    const query = channel.createPreviousMessageListQuery({ limit });
    return {
      get hasMore() {
        return query.hasNext;
      },
      next: async () => (await query.load()).map(toMessage),
    };
  },
  sendUserMessage: (message, requestId) =>
    new Promise((resolve, reject) => {
      channel
        .sendUserMessage({ message, data: requestId })
        .onSucceeded((sent) => resolve(toMessage(sent)))
        .onFailed(reject);
    }),
  markAsRead: () => channel.markAsRead(),
  leave: () => channel.leave(true),
  refresh: async () => void (await channel.refresh()),
});

/** The service's codes for a channel that it doesn't have, and for one that the user isn't in. */
const missingCodes: readonly unknown[] = [400201, 400108];

const toMissing = (error: unknown): unknown =>
  error instanceof Error && 'code' in error && missingCodes.includes(error.code)
    ? new MissingChannelError(error.message, { cause: error })
    : error;

/** The hosted service. Its SDK is large and loads with the first connect. */
export function createHostedChatService(
  appId: string,
  getAccessToken?: GetAccessToken,
): ChatService {
  const { tellOfChannel, tellOfConnection, ...handlers } = createEventHandlers();
  let sdk: Sdk | undefined;
  let loading: Promise<Sdk> | undefined;
  let isInBackground = false;

  async function load(): Promise<Sdk> {
    const {
      SendbirdChat,
      SendbirdChatOptions,
      ConnectionHandler,
      GroupChannelModule,
      GroupChannelHandler,
    } = await import('./hostedSdk');
    const loaded = SendbirdChat.init({
      appId,
      modules: [new GroupChannelModule()],
      options: new SendbirdChatOptions({ websocketResponseTimeout: RESPONSE_TIMEOUT_MS }),
    });
    loaded.addConnectionHandler(
      'connection',
      new ConnectionHandler({
        onConnected: (userId) => tellOfConnection((on) => on.onConnected?.(userId)),
        onReconnectStarted: () => tellOfConnection((on) => on.onReconnectStarted?.()),
        onReconnectSucceeded: () => tellOfConnection((on) => on.onReconnectSucceeded?.()),
        onReconnectFailed: () => tellOfConnection((on) => on.onReconnectFailed?.()),
        onDisconnected: (userId) => tellOfConnection((on) => on.onDisconnected?.(userId)),
      }),
    );
    loaded.groupChannel.addGroupChannelHandler(
      'channels',
      new GroupChannelHandler({
        onChannelChanged: (channel) => {
          if (channel.isGroupChannel())
            tellOfChannel((on) => on.onChannelChanged?.(toChannel(channel)));
        },
        onChannelDeleted: (channelUrl) => tellOfChannel((on) => on.onChannelDeleted?.(channelUrl)),
        onChannelHidden: (channel) =>
          tellOfChannel((on) => on.onChannelHidden?.(toChannel(channel))),
        onMessageReceived: (channel, message) => {
          if (!channel.isGroupChannel()) return;
          tellOfChannel((on) => on.onMessageReceived?.(toChannel(channel), toMessage(message)));
        },
        onUserJoined: (channel, user) =>
          tellOfChannel((on) => on.onUserJoined?.(toChannel(channel), toUser(user))),
        onUserLeft: (channel, user) =>
          tellOfChannel((on) => on.onUserLeft?.(toChannel(channel), toUser(user))),
      }),
    );
    sdk = loaded;
    return loaded;
  }

  const getSdk = async (): Promise<Sdk> => {
    try {
      return await (loading ??= load());
    } catch (error) {
      // The download can be tried again.
      loading = undefined;
      throw error;
    }
  };

  return {
    get currentUser() {
      return sdk?.currentUser ? toUser(sdk.currentUser) : undefined;
    },
    get connectionState() {
      return sdk ? connectionStates[sdk.connectionState] : 'closed';
    },
    connect: async (userId) => {
      const loaded = await getSdk();
      await loaded.connect(userId, await getAccessToken?.());
      if (isInBackground) loaded.setBackgroundState();
    },
    reconnect: () => sdk?.reconnect() ?? false,
    disconnect: async () => sdk?.disconnect(),
    getChannel: async (url) => {
      const { groupChannel } = await getSdk();
      try {
        return toChannel(await groupChannel.getChannel(url));
      } catch (error) {
        throw toMissing(error);
      }
    },
    myChannels: (limit) => {
      let collection: ReturnType<GroupChannelModule['createGroupChannelCollection']> | undefined;
      const open = async () => {
        const { groupChannel } = await getSdk();
        const { GroupChannelFilter, GroupChannelListOrder, PublicChannelFilter } =
          await import('./hostedSdk');
        const filter = new GroupChannelFilter();
        filter.includeEmpty = true;
        filter.publicChannelFilter = PublicChannelFilter.PRIVATE;
        const order = GroupChannelListOrder.LATEST_LAST_MESSAGE;
        return groupChannel.createGroupChannelCollection({ filter, order, limit });
      };
      return {
        get hasMore() {
          return collection?.hasMore ?? true;
        },
        next: async () => {
          collection ??= await open();
          return (await collection.loadMore()).map(toChannel);
        },
      };
    },
    getTotalUnreadMessageCount: async () =>
      (await getSdk()).groupChannel.getTotalUnreadMessageCount(),
    ...handlers,
    setForegroundState: () => {
      isInBackground = false;
      sdk?.setForegroundState();
    },
    setBackgroundState: () => {
      isInBackground = true;
      sdk?.setBackgroundState();
    },
    updateCurrentUserInfo: async (info) =>
      toUser(await (await getSdk()).updateCurrentUserInfo(info)),
  };
}
