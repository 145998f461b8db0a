import { connectWithToken } from './connectWithToken';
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
  ServicePage,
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
  reconnectWaitsMs?: readonly number[];
};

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

/** Loads a batch, and the next from where it ends. */
async function loadPage<Sent, Item>(
  load: (last: Sent | undefined) => Promise<LocalPage<Sent>>,
  convert: (sent: Sent) => Item,
  pickLast: (items: Sent[]) => Sent | undefined,
  previous?: Sent,
): Promise<ServicePage<Item>> {
  const { items, hasMore } = await load(previous);
  const last = pickLast(items);
  return {
    items: items.map(convert),
    loadNext: hasMore ? () => loadPage(load, convert, pickLast, last) : undefined,
  };
}

/** The calls name a refusal at the end of its message. */
const isRefusedWith = (type: string) => (error: unknown) =>
  error instanceof Error && error.message.endsWith(type);
const isNotFound = isRefusedWith('not_found_error');

/** Chats through the app's local server, for development and tests without the hosted service. */
export function createLocalChatService({
  url,
  calls,
  getAccessToken,
  reconnectWaitsMs = [300, 1000, 3000, 10_000],
}: LocalServiceOptions): ChatService {
  const address = `${url}/api/mirvo/chat/v1`;
  const { tellOfChannel, tellOfConnection, ...watching } = createEventHandlers();
  /** Each chat is one object that changes in place, like those of the hosted service. */
  const channels = new Map<string, { sent: LocalChannel; channel: ServiceChannel }>();
  const ownRequests = new Set<string>();
  let currentUser: LocalUser | undefined;
  let connectionState: ChatService['connectionState'] = 'closed';
  let socket: WebSocket | undefined;
  let isInBackground = false;
  /** Counts what has been begun: whatever returns to find another number was overtaken. */
  let round = 0;

  async function answerOf<Data>(call: Promise<Body<Data>>): Promise<Data> {
    try {
      return (await call).data;
    } catch (error) {
      throw isNotFound(error) ? new MissingChannelError('No such chat', { cause: error }) : error;
    }
  }
  const get = <Data>(path: string) => answerOf(calls.get<Body<Data>>(address + path));
  const post = <Data>(path: string, body?: unknown) =>
    answerOf(calls.post<Body<Data>>(address + path, body));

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
      loadMessages: (size) =>
        loadPage<LocalMessage, ServiceMessage>(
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

  /** Nobody rests on the way to a connection. */
  function rest() {
    if (isInBackground && connectionState === 'open') closeSocket();
  }

  async function openSocket(userId: string): Promise<LocalUser> {
    closeSocket();
    const own = round;
    connectionState = 'connecting';
    try {
      const { ticket, user } = await connectWithToken(
        getAccessToken,
        isRefusedWith('not_authorized_error'),
        (accessToken) => post<LocalTicket>('/session', { accessToken }),
      );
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
        rest();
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
      currentUser = await openSocket(userId);
      tellOfConnection((on) => on.onConnected?.());
      rest();
    },
    reconnect: () => {
      if (!currentUser) return false;
      void restore(currentUser);
      return true;
    },
    disconnect: async () => {
      closeSocket();
      channels.clear();
      const wasConnected = currentUser !== undefined;
      currentUser = undefined;
      if (wasConnected) tellOfConnection((on) => on.onDisconnected?.());
    },
    getChannel: async (channelUrl) => take(await get<LocalChannel>(pathOf(channelUrl))),
    loadChannels: (size) =>
      loadPage<LocalChannel, ServiceChannel>(
        (last) => {
          const before = last && (last.lastMessage?.createdAt ?? last.createdAt);
          return get(`/channels?size=${size}${before ? `&before=${before}` : ''}`);
        },
        take,
        (items) => items.at(-1),
      ),
    getTotalUnreadMessageCount: async () => (await get<{ count: number }>('/unread-count')).count,
    ...watching,
    setForegroundState: () => {
      isInBackground = false;
      if (currentUser && connectionState === 'closed') void restore(currentUser);
    },
    setBackgroundState: () => {
      isInBackground = true;
      rest();
    },
  };
}
