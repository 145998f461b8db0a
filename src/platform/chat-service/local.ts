import { createEventHandlers } from './eventHandlers';
import type {
  LocalChannel,
  LocalEvent,
  LocalMessage,
  LocalPage,
  LocalTicket,
  LocalUser,
} from './localRecords';
import { MissingChannelError } from './types';
import type {
  ChatService,
  GetAccessToken,
  ServiceChannel,
  ServiceMessage,
  ServicePages,
} from './types';

type Body<Data> = { data: Data };

/** Calls as the signed-in user; they fail with the server's refusal. */
type LocalCalls = {
  get: <Answer>(url: string) => Promise<Answer>;
  post: <Answer>(url: string, body?: unknown) => Promise<Answer>;
};

export type LocalServiceOptions = {
  url: string;
  calls: LocalCalls;
  getAccessToken?: GetAccessToken;
};

const reconnectWaitsMs = [300, 1000, 3000, 10_000];

const toMessage = ({
  messageId,
  createdAt,
  text,
  sender,
  requestId,
}: LocalMessage): ServiceMessage => ({
  messageId,
  createdAt,
  kind: 'user',
  text,
  sender,
  sendingStatus: 'succeeded',
  requestId,
});

/** A channel's address may hold "/", and has to stay one segment of the path. */
const pathOf = (channelUrl: string) => `/channels/${encodeURIComponent(channelUrl)}`;

/** Loads batch after batch from where the last one ended. */
function createPages<Sent, Item>(
  load: (last: Sent | undefined) => Promise<LocalPage<Sent>>,
  convert: (sent: Sent) => Item,
  pickLast: (items: Sent[]) => Sent | undefined,
): ServicePages<Item> {
  let last: Sent | undefined;
  let hasMore = true;
  return {
    get hasMore() {
      return hasMore;
    },
    next: async () => {
      const page = await load(last);
      ({ hasMore } = page);
      last = pickLast(page.items) ?? last;
      return page.items.map(convert);
    },
  };
}

/** Chats through the app's local server, for development and tests without the hosted service. */
export function createLocalChatService({
  url,
  calls,
  getAccessToken,
}: LocalServiceOptions): ChatService {
  const address = `${url}/api/mirvo/chat/v1`;
  const { tellOfChannel, tellOfConnection, ...handlers } = createEventHandlers();
  /** Each chat is one object that changes in place, like those of the hosted service. */
  const channels = new Map<string, { sent: LocalChannel; channel: ServiceChannel }>();
  const ownRequests = new Set<string>();
  let currentUser: LocalUser | undefined;
  let connectionState: ChatService['connectionState'] = 'closed';
  let socket: WebSocket | undefined;
  let isInBackground = false;
  /** Counts what has been begun: whatever returns to find another number was overtaken. */
  let round = 0;

  async function get<Data>(path: string): Promise<Data> {
    return (await calls.get<Body<Data>>(address + path)).data;
  }
  async function post<Data>(path: string, body?: unknown): Promise<Data> {
    return (await calls.post<Body<Data>>(address + path, body)).data;
  }

  function createChannel(first: LocalChannel): { sent: LocalChannel; channel: ServiceChannel } {
    const path = pathOf(first.url);
    const channel: ServiceChannel = {
      url: first.url,
      createdAt: first.createdAt,
      get data() {
        return entry.sent.data;
      },
      get creator() {
        return entry.sent.creator;
      },
      get members() {
        return entry.sent.members;
      },
      get memberCount() {
        return entry.sent.members.length;
      },
      get lastMessage() {
        return entry.sent.lastMessage && toMessage(entry.sent.lastMessage);
      },
      get unreadMessageCount() {
        return entry.sent.unreadMessageCount;
      },
      previousMessages: (size) =>
        createPages<LocalMessage, ServiceMessage>(
          (last) => get(`${path}/messages?size=${size}${last ? `&before=${last.messageId}` : ''}`),
          toMessage,
          ([oldest]) => oldest,
        ),
      sendUserMessage: async (text, requestId) => {
        ownRequests.add(requestId);
        return toMessage(await post<LocalMessage>(`${path}/messages`, { text, requestId }));
      },
      markAsRead: () => post(`${path}/read`),
      leave: () => post(`${path}/leave`),
      refresh: async () => void take(await get<LocalChannel>(path)),
    };
    const entry = { sent: first, channel };
    return entry;
  }

  function take(sent: LocalChannel): ServiceChannel {
    const known = channels.get(sent.url);
    if (known) {
      known.sent = sent;
      return known.channel;
    }
    const entry = createChannel(sent);
    channels.set(sent.url, entry);
    return entry.channel;
  }

  function receive(event: LocalEvent) {
    const channel = take(event.channel);
    if (event.type === 'changed') {
      tellOfChannel((on) => on.onChannelChanged?.(channel));
    } else if (event.type === 'left') {
      tellOfChannel((on) => on.onUserLeft?.(channel, event.user));
    } else if (!ownRequests.delete(event.message.requestId ?? '')) {
      tellOfChannel((on) => on.onMessageReceived?.(channel, toMessage(event.message)));
    }
  }

  function closeSocket() {
    round += 1;
    connectionState = 'closed';
    const open = socket;
    socket = undefined;
    open?.close();
  }

  async function openSocket(userId: string): Promise<LocalUser> {
    closeSocket();
    const own = round;
    connectionState = 'connecting';
    try {
      const { ticket, user } = await post<LocalTicket>('/session', {
        accessToken: await getAccessToken?.(),
      });
      if (own !== round) throw new Error('The chat was disconnected meanwhile');
      // The calls are those of whoever is signed in by now.
      if (user.userId !== userId) throw new Error(`The session is not that of ${userId}`);
      const opening = new WebSocket(`${address.replace(/^http/, 'ws')}/events?ticket=${ticket}`);
      socket = opening;
      await new Promise<void>((resolve, reject) => {
        opening.onopen = () => resolve();
        opening.onerror = () => reject(new Error('The chat server could not be reached'));
        opening.onclose = () => reject(new Error('The chat server has closed the connection'));
      });
      opening.onmessage = ({ data }) => receive(JSON.parse(String(data)) as LocalEvent);
      opening.onclose = () => {
        if (own === round) void restore(user);
      };
      connectionState = 'open';
      return user;
    } catch (error) {
      if (own === round) connectionState = 'closed';
      throw error;
    }
  }

  /** Tries again and again, ever more slowly, until it gives up. */
  async function restore({ userId }: LocalUser) {
    tellOfConnection((on) => on.onReconnectStarted?.());
    let own = round;
    for (const wait of [0, ...reconnectWaitsMs]) {
      connectionState = 'connecting';
      if (wait > 0) await new Promise((resolve) => setTimeout(resolve, wait));
      if (own !== round) return;
      own += 1;
      try {
        await openSocket(userId);
        tellOfConnection((on) => on.onReconnectSucceeded?.());
        return;
      } catch {
        if (own !== round) return;
      }
    }
    tellOfConnection((on) => on.onReconnectFailed?.());
  }

  return {
    get currentUser() {
      return currentUser;
    },
    get connectionState() {
      return connectionState;
    },
    connect: async (userId) => {
      isInBackground = false;
      currentUser = await openSocket(userId);
      tellOfConnection((on) => on.onConnected?.(userId));
      if (isInBackground) closeSocket();
    },
    reconnect: () => {
      if (!currentUser) return false;
      void restore(currentUser);
      return true;
    },
    disconnect: async () => {
      closeSocket();
      channels.clear();
      const user = currentUser;
      currentUser = undefined;
      if (user) tellOfConnection((on) => on.onDisconnected?.(user.userId));
    },
    getChannel: async (channelUrl) => {
      try {
        return take(await get<LocalChannel>(pathOf(channelUrl)));
      } catch (error) {
        // The calls name a refusal at the end of its message.
        throw error instanceof Error && error.message.endsWith('not_found_error')
          ? new MissingChannelError(channelUrl, { cause: error })
          : error;
      }
    },
    myChannels: (size) =>
      createPages<LocalChannel, ServiceChannel>(
        (last) => {
          const before = last && (last.lastMessage?.createdAt ?? last.createdAt);
          return get(`/channels?size=${size}${before ? `&before=${before}` : ''}`);
        },
        take,
        (items) => items.at(-1),
      ),
    getTotalUnreadMessageCount: async () => (await get<{ count: number }>('/unread-count')).count,
    ...handlers,
    setForegroundState: () => {
      if (!isInBackground) return;
      isInBackground = false;
      if (currentUser) void restore(currentUser);
    },
    setBackgroundState: () => {
      if (isInBackground) return;
      isInBackground = true;
      if (currentUser) closeSocket();
    },
    updateCurrentUserInfo: async () => {
      throw new Error('Here, names and photos in chats are those of the profile');
    },
  };
}
