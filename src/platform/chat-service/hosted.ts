import type { SendbirdChatWith, User } from '@sendbird/chat';
import type {
  GroupChannel,
  GroupChannelListQuery,
  GroupChannelModule,
} from '@sendbird/chat/groupChannel';
import type { BaseMessage, UserMessage } from '@sendbird/chat/message';

import { connectWithToken } from './connectWithToken';
import { createEventHandlers } from './eventHandlers';
import { MissingChannelError } from './types';
import type {
  ChatService,
  GetAccessToken,
  ServiceChannel,
  ServiceMessage,
  ServicePage,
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

/** The service's codes for a channel that it doesn't have, and for one that the user isn't in. */
const missingCodes: readonly unknown[] = [400201, 900500, 400108, 900020];

/** The service's codes for an access token that is wrong, that has run out, and that was taken back. */
const tokenCodes: readonly unknown[] = [400111, 400302, 400310];

const isRefusedToken = (error: unknown) =>
  error instanceof Error && 'code' in error && tokenCodes.includes(error.code);

async function orMissing<Answer>(call: Promise<Answer>): Promise<Answer> {
  try {
    return await call;
  } catch (error) {
    throw error instanceof Error && 'code' in error && missingCodes.includes(error.code)
      ? new MissingChannelError(error.message, { cause: error })
      : error;
  }
}

/** Each batch is a call of its own: a query of the SDK that has failed once never answers again. */
async function loadMessages(
  channel: GroupChannel,
  size: number,
  olderThan?: number,
): Promise<ServicePage<ServiceMessage>> {
  const range = { prevResultSize: size, nextResultSize: 0, isInclusive: false };
  const messages = await (olderThan === undefined
    ? channel.getMessagesByTimestamp(Number.MAX_SAFE_INTEGER, range)
    : channel.getMessagesByMessageId(olderThan, range));
  const oldestId = messages[0]?.messageId;
  return {
    items: messages.map(toMessage),
    loadNext: messages.length < size ? undefined : () => loadMessages(channel, size, oldestId),
  };
}

/** Gives the outcome of what is being sent, and keeps the connection up until then. */
type FinishSending = <Outcome>(sending: Promise<Outcome>) => Promise<Outcome>;

/** The SDK changes its channels in place, so everything is read when it is asked for. */
const toChannel = (channel: GroupChannel, finishSending: FinishSending): ServiceChannel => ({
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
  loadMessages: (batchSize) => orMissing(loadMessages(channel, batchSize)),
  sendUserMessage: (message, requestId) =>
    orMissing(
      finishSending(
        new Promise((resolve, reject) => {
          channel
            .sendUserMessage({ message, data: requestId })
            .onSucceeded((sent) => resolve(toMessage(sent)))
            .onFailed(reject);
        }),
      ),
    ),
  markAsRead: () => orMissing(channel.markAsRead()),
  leave: () => orMissing(channel.leave(true)),
  refresh: async () => void (await orMissing(channel.refresh())),
});

/**
 * The user's channels. A query knows only the batch after its last one, and none once it has failed: then
 * a new one reads up to the same place.
 */
function createChannelPages(
  createQuery: () => GroupChannelListQuery,
  convert: (channel: GroupChannel) => ServiceChannel,
) {
  let query = createQuery();
  let position = 0;
  const load = async (index: number): Promise<ServicePage<ServiceChannel>> => {
    if (query.isLoading || position !== index) {
      query = createQuery();
      for (position = 0; position < index; position += 1) await query.next();
    }
    const channels = await query.next();
    position = index + 1;
    return {
      items: channels.map(convert),
      loadNext: query.hasNext ? () => load(index + 1) : undefined,
    };
  };
  return load(0);
}

/** The hosted service. Its SDK is large and loads with the first connect. */
export function createHostedChatService(
  appId: string,
  getAccessToken?: GetAccessToken,
): ChatService {
  const { tellOfChannel, tellOfConnection, ...watching } = createEventHandlers();
  let sdk: Sdk | undefined;
  let loading: Promise<Sdk> | undefined;
  let isInBackground = false;
  /** The SDK would go on reconnecting with a session that the service may have ended. */
  let hasGivenUp = false;
  let messagesUnderWay = 0;

  /**
   * On its way to a connection the SDK can't be stopped: what is left of that would end the next one too.
   * With the connection it gives up the messages that the service hasn't confirmed yet.
   */
  function rest() {
    const isOnItsWay = sdk && connectionStates[sdk.connectionState] === 'connecting';
    if (!isInBackground || isOnItsWay || messagesUnderWay > 0) return;
    hasGivenUp = false;
    sdk?.setBackgroundState();
  }

  const finishSending: FinishSending = async (sending) => {
    messagesUnderWay += 1;
    try {
      return await sending;
    } finally {
      messagesUnderWay -= 1;
      // Not at once: the next message may have waited for this one.
      setTimeout(rest, 0);
    }
  };
  const convert = (channel: GroupChannel) => toChannel(channel, finishSending);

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
        onConnected: () => {
          hasGivenUp = false;
          tellOfConnection((on) => on.onConnected?.());
          rest();
        },
        onReconnectStarted: () => tellOfConnection((on) => on.onReconnectStarted?.()),
        onReconnectSucceeded: () => {
          tellOfConnection((on) => on.onReconnectSucceeded?.());
          rest();
        },
        onReconnectFailed: () => {
          hasGivenUp = true;
          tellOfConnection((on) => on.onReconnectFailed?.());
          rest();
        },
        onDisconnected: () => tellOfConnection((on) => on.onDisconnected?.()),
      }),
    );
    loaded.groupChannel.addGroupChannelHandler(
      'channels',
      new GroupChannelHandler({
        onChannelChanged: (channel) => {
          if (channel.isGroupChannel())
            tellOfChannel((on) => on.onChannelChanged?.(convert(channel)));
        },
        onMessageReceived: (channel, message) => {
          if (!channel.isGroupChannel()) return;
          tellOfChannel((on) => on.onMessageReceived?.(convert(channel), toMessage(message)));
        },
        onUserLeft: (channel, user) =>
          tellOfChannel((on) => on.onUserLeft?.(convert(channel), toUser(user))),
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
      await connectWithToken(getAccessToken, isRefusedToken, (token) =>
        loaded.connect(userId, token),
      );
    },
    reconnect: () => sdk?.reconnect() ?? false,
    disconnect: async () => sdk?.disconnect(),
    getChannel: async (url) => {
      const { groupChannel } = await getSdk();
      // What the SDK remembers lacks all that has happened while there was no connection.
      return convert(await orMissing(groupChannel.getChannelWithoutCache(url)));
    },
    loadChannels: async (limit) => {
      const { groupChannel } = await getSdk();
      const { GroupChannelListOrder, PublicChannelFilter } = await import('./hostedSdk');
      return createChannelPages(
        () =>
          groupChannel.createMyGroupChannelListQuery({
            includeEmpty: true,
            publicChannelFilter: PublicChannelFilter.PRIVATE,
            order: GroupChannelListOrder.LATEST_LAST_MESSAGE,
            limit,
          }),
        convert,
      );
    },
    getTotalUnreadMessageCount: async () =>
      (await getSdk()).groupChannel.getTotalUnreadMessageCount(),
    ...watching,
    setForegroundState: () => {
      isInBackground = false;
      if (!hasGivenUp) sdk?.setForegroundState();
    },
    setBackgroundState: () => {
      isInBackground = true;
      rest();
    },
  };
}
