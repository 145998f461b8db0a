import { chatAccessTokenOf } from '../../../../backend/chat/accessTokens';
import type { TestChat } from '../../../../backend/chat/testChat';
import {
  keptEntries,
  lastActivityAt,
  leaveRoom,
  markAsRead,
  roomsOf,
  say,
  totalUnread,
} from '../../../../backend/chat/rooms';
import type { RoomEvent } from '../../../../backend/chat/roomNews';
import type { ChatEntry, Connection } from '../../../../backend/world/rows';
import { createWire } from '../../../../backend/chat/wire';
import type { LocalMessage, LocalUser } from '../localRecords';
import type { Line } from './line';

type Json = Record<string, unknown>;

const NOT_FOUND = 400201;
const NO_MEMBER = 400108;
const NO_MEMBER_OF_SOCKET = 900020;

const TOKEN_EXPIRED = 400302;
const SESSION_REVOKED = 400310;

const LEFT = 10_001;

class HostedRefusal extends Error {
  constructor(readonly code: number) {
    super(`refused with ${code}`);
  }
}

const userIdOf = (chatUserId: unknown) => Number(String(chatUserId).replace('mirvo_', ''));

const describeUser = ({ userId, nickname, profileUrl }: LocalUser): Json => ({
  user_id: userId,
  nickname,
  profile_url: profileUrl,
});

const describeMessage = (channelUrl: string, message: LocalMessage): Json => ({
  type: 'MESG',
  channel_url: channelUrl,
  channel_type: 'group',
  message_id: message.messageId,
  created_at: message.createdAt,
  message: message.text,
  data: message.requestId ?? '',
  user: describeUser(message.sender),
});

/**
 * The hosted service as its own SDK meets it: the calls and socket commands that the app leads to, over the
 * chats of a test server's world.
 */
export function imitateHostedService({ world }: TestChat, line: Line): void {
  const wire = createWire(world, 'http://pictures');

  function findRoom(url: string, userId: number, refusal = NO_MEMBER): Connection {
    const room = world.connections.find(({ channelUrl }) => channelUrl === url);
    if (!room) throw new HostedRefusal(NOT_FOUND);
    if (!room.room.memberIds.includes(userId)) throw new HostedRefusal(refusal);
    return room;
  }

  const describeEntry = ({ channelUrl }: Connection, entry: ChatEntry) =>
    describeMessage(channelUrl, wire.messageOf(entry));

  function describeChannel(room: Connection, viewerId: number): Json {
    const channel = wire.channelOf(room, viewerId);
    return {
      channel_url: channel.url,
      data: channel.data,
      created_by: describeUser(channel.creator),
      created_at: channel.createdAt / 1000,
      members: channel.members.map((user) => ({ ...describeUser(user), state: 'joined' })),
      member_count: channel.members.length,
      joined_member_count: channel.members.length,
      member_state: 'joined',
      last_message: channel.lastMessage && describeMessage(channel.url, channel.lastMessage),
      unread_message_count: channel.unreadMessageCount,
    };
  }

  function listChannels(userId: number, query: URLSearchParams): Json {
    const before = Number(query.get('token') || Infinity);
    const limit = Number(query.get('limit'));
    const rest = roomsOf(world, userId).filter((each) => lastActivityAt(world, each) < before);
    const page = rest.slice(0, limit);
    const last = page.at(-1);
    return {
      channels: page.map((each) => describeChannel(each, userId)),
      next: last && rest.length > limit ? String(lastActivityAt(world, last)) : '',
    };
  }

  function listMessages(room: Connection, query: URLSearchParams): Json {
    const olderThan = Number(query.get('message_id') ?? Infinity);
    const rest = keptEntries(world, room).filter(({ id }) => id < olderThan);
    const messages = rest.slice(-Number(query.get('prev_limit')));
    return { messages: messages.map((entry) => describeEntry(room, entry)) };
  }

  /** The user behind each session key. A session ends with the token that began it. */
  const sessions = new Map<string, { userId: number; token: string }>();

  function answer(method: string, { pathname, searchParams }: URL, userId: number): Json {
    const [, , kind, id = '', ...action] = pathname.replace('/v3/sdk/', '/v3/').split('/');
    const asked = `${method} ${[kind, ...action].join('/')}`;
    const url = decodeURIComponent(id);
    if (asked === 'GET users/my_group_channels') return listChannels(userId, searchParams);
    if (asked === 'GET users/unread_message_count') {
      return { unread_count: totalUnread(world, userId) };
    }
    if (asked === 'GET group_channels') return describeChannel(findRoom(url, userId), userId);
    if (asked === 'GET group_channels/messages') {
      return listMessages(findRoom(url, userId), searchParams);
    }
    if (asked === 'PUT group_channels/leave') {
      leaveRoom(world, findRoom(url, userId), userId);
      return {};
    }
    if (asked === 'PUT group_channels/messages/mark_as_delivered') return {};
    throw new Error(`The imitated service has no ${asked}`);
  }

  const respond = async (address: string, { method = 'GET', headers }: RequestInit = {}) => {
    const url = new URL(address);
    if (url.pathname === '/') return { ok: true, json: async () => ({}) };
    return line.carry(async () => {
      const userId = sessions.get(new Headers(headers).get('session-key') ?? '')?.userId ?? 0;
      try {
        const body = answer(method, url, userId);
        return { ok: true, json: async () => body };
      } catch (error) {
        if (!(error instanceof HostedRefusal)) throw error;
        const body = { error: true, code: error.code, message: error.message };
        return { ok: false, json: async () => body };
      }
    });
  };

  /** What each side hears of an event in one of their chats. */
  function tell(event: RoomEvent, userId: number): string | undefined {
    const { connection: room } = event;
    const to = { channel_url: room.channelUrl, channel_type: 'group', ts: world.now() };
    if (event.type === 'message' && event.entry.userId !== userId) {
      return `MESG${JSON.stringify(describeEntry(room, event.entry))}\n`;
    }
    if (event.type === 'left') {
      const data = { ...describeUser(wire.userOf(event.userId)), member_count: 1 };
      return `SYEV${JSON.stringify({ ...to, cat: LEFT, data })}\n`;
    }
    return undefined;
  }

  /** Answers one command of the socket. */
  function execute(code: string, payload: Json, userId: number): Json {
    const room = findRoom(String(payload.channel_url), userId, NO_MEMBER_OF_SOCKET);
    if (code === 'READ') {
      markAsRead(world, room, userId);
      const user = describeUser(wire.userOf(userId));
      return { channel_url: room.channelUrl, channel_type: 'group', user, ts: world.now() };
    }
    const [text, requestId] = [String(payload.message), String(payload.data)];
    return describeEntry(room, say(world, room, { userId, text, requestId }));
  }

  class HostedSocket {
    static readonly OPEN = 1;
    readyState = 0;
    onopen?: () => void;
    onmessage?: (event: { data: string }) => void;
    onerror?: () => void;
    onclose?: (event: object) => void;
    private userId = 0;
    private unwatch?: () => void;

    constructor(url: string, protocol: string) {
      line.onCut(() => this.end());
      setTimeout(() => this.open(new URL(url), decodeURIComponent(protocol)), 1);
    }

    send(message: string) {
      const [code, payload] = [message.slice(0, 4), JSON.parse(message.slice(4)) as Json];
      if (code === 'PING') return this.hear(`PONG{}\n`);
      try {
        const done = { ...execute(code, payload, this.userId), req_id: payload.req_id };
        this.hear(`${code}${JSON.stringify(done)}\n`);
      } catch (error) {
        if (!(error instanceof HostedRefusal)) throw error;
        const refusal = { ...payload, code: error.code, message: error.message };
        this.hear(`EROR${JSON.stringify(refusal)}\n`);
      }
    }

    close() {
      this.end();
    }

    private open({ searchParams }: URL, protocol: string) {
      if (line.isDown) {
        this.onerror?.();
        return this.end();
      }
      if (this.readyState !== 0) return;
      this.readyState = HostedSocket.OPEN;
      this.onopen?.();
      const { auth, token } = JSON.parse(protocol) as { auth?: string; token?: string };
      const session = sessions.get(auth ?? '');
      const userId = session?.userId ?? userIdOf(searchParams.get('user_id'));
      const person = world.people.get(userId);
      const validToken = person && chatAccessTokenOf(person);
      if (!validToken || (session?.token ?? token) !== validToken) {
        const code = session ? SESSION_REVOKED : TOKEN_EXPIRED;
        return this.hear(`LOGI${JSON.stringify({ error: true, code, message: 'token' })}\n`);
      }
      this.userId = userId;
      const key = `key of ${userId}`;
      sessions.set(key, { userId, token: validToken });
      this.unwatch = world.roomNews.watch((event) => {
        const isTheirs = event.connection.userIds.includes(userId);
        const news = isTheirs ? tell(event, userId) : undefined;
        if (news) this.hear(news);
      });
      const reconnect = { interval: 0.01, max_interval: 0.02, mul: 2, retry_cnt: 2 };
      const login = { ...describeUser(wire.userOf(userId)), key, login_ts: Date.now(), reconnect };
      this.hear(`LOGI${JSON.stringify({ ...login, services: ['chat'] })}\n`);
    }

    private hear(data: string) {
      // The SDK takes no answer that comes in the millisecond of its question.
      setTimeout(() => this.onmessage?.({ data }), 2);
    }

    private end() {
      if (this.readyState === 3) return;
      this.readyState = 3;
      this.unwatch?.();
      setTimeout(() => this.onclose?.({ code: 1006, reason: '' }), 0);
    }
  }

  Object.assign(globalThis, { fetch: respond, WebSocket: HostedSocket });
}
