import type { ChatEntry, Connection, Room } from '../world/rows';
import { day } from '../world/time';
import type { World } from '../world/world';

type EntryType = 'Start' | 'Open' | 'Special' | 'disconnected' | 'Body';

const historyLife = 182 * day;
/** Since this day, chats forget what is older than half a year. */
const forgettingStartsAt = Date.parse('2026-07-13T00:00:00+09:00');

export const newRoom = (userIds: readonly number[]): Room => ({
  entries: [],
  memberIds: [...userIds],
  readUntil: {},
});

export const entryText = (type: EntryType, body?: string) => JSON.stringify({ body, type });

interface NewEntry {
  userId: number;
  text: string;
  at?: number;
  requestId?: string;
}

export function post(
  world: World,
  connection: Connection,
  { userId, text, at = world.now(), requestId }: NewEntry,
): ChatEntry {
  const entry = { id: world.nextChatEntryId++, userId, text, at, requestId };
  connection.room.entries.push(entry);
  world.roomNews.tell({ type: 'message', connection, entry });
  return entry;
}

/** What people write themselves. The first word of the one who didn't open the chat is a reply. */
export function say(world: World, connection: Connection, entry: NewEntry): ChatEntry {
  const { openedBy } = connection;
  if (openedBy !== undefined && openedBy !== entry.userId) {
    connection.repliedAt ??= entry.at ?? world.now();
  }
  return post(world, connection, entry);
}

export function keptEntries(world: World, { room }: Connection): ChatEntry[] {
  const now = world.now();
  if (now < forgettingStartsAt) return room.entries;
  return room.entries.filter(({ at }) => at > now - historyLife);
}

/** A chat's own news: a new friend, an opened chat, its end. */
const eventTexts = [entryText('Start'), entryText('Open'), entryText('disconnected')];

/** Counts what the other one has written; before the first word, that something has happened. */
export function unreadCount(world: World, connection: Connection, userId: number): number {
  const readUntil = connection.room.readUntil[userId] ?? 0;
  const unread = keptEntries(world, connection).filter(({ id }) => id > readUntil);
  const fromFriend = unread.filter((entry) => entry.userId !== userId);
  const written = fromFriend.filter(({ text }) => !eventTexts.includes(text)).length;
  if (written > 0) return written;
  // A new friend is news to both.
  return fromFriend.length > 0 || unread.some(({ text }) => text === entryText('Start')) ? 1 : 0;
}

export function markAsRead(world: World, connection: Connection, userId: number): void {
  if (unreadCount(world, connection, userId) === 0) return;
  connection.room.readUntil[userId] = connection.room.entries.at(-1)?.id ?? 0;
  world.roomNews.tell({ type: 'changed', connection });
}

/** The chats that a person is in, that with the latest message first. */
export const roomsOf = (world: World, userId: number): Connection[] =>
  world.connections
    .filter(({ room }) => room.memberIds.includes(userId))
    .map((connection) => ({ connection, at: lastActivityAt(world, connection) }))
    .sort((one, other) => other.at - one.at)
    .map(({ connection }) => connection);

export const lastActivityAt = (world: World, connection: Connection) =>
  keptEntries(world, connection).at(-1)?.at ?? connection.at;

export const totalUnread = (world: World, userId: number) =>
  roomsOf(world, userId).reduce((sum, each) => sum + unreadCount(world, each, userId), 0);

/** Whoever leaves finds the chat gone; the other one stays behind in it. */
export function leaveRoom(world: World, connection: Connection, userId: number): void {
  const { room } = connection;
  if (!room.memberIds.includes(userId)) return;
  room.memberIds = room.memberIds.filter((id) => id !== userId);
  world.roomNews.tell({ type: 'left', connection, userId });
}

/** Ends a connection for good: nobody writes in its chat any more. */
export function endConnection(
  world: World,
  connection: Connection,
  userId: number,
  at = world.now(),
): void {
  connection.endedBy = userId;
  post(world, connection, { userId, text: entryText('disconnected'), at });
}

/** From now on the two can write to each other. */
export function openRoom(
  world: World,
  connection: Connection,
  userId: number,
  openedFor: 'free' | 'point',
  at = world.now(),
): void {
  Object.assign(connection, { openedBy: userId, openedFor, openedAt: at });
  post(world, connection, { userId, text: entryText('Open'), at });
  markAsRead(world, connection, userId);
}
