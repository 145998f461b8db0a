import type {
  LocalChannel,
  LocalMessage,
  LocalUser,
} from '../../src/platform/chat-service/localRecords';
import { imagesOf } from '../world/profiles';
import type { ChatEntry, Connection } from '../world/rows';
import type { World } from '../world/world';
import { keptEntries, unreadCount } from './rooms';

const chatUserId = (userId: number) => `mirvo_${userId}`;

/** Codes under which a channel tells where its like came from. */
const likePathCodes: Partial<Record<string, string>> = {
  nearby: 'LP11',
  profile_view: 'LP16',
  community: 'LP09',
};

/** Writes chats as the people in them see them. */
export function createWire(world: World, origin: string) {
  const userOf = (userId: number): LocalUser => {
    const person = world.people.get(userId);
    return {
      userId: chatUserId(userId),
      nickname: person?.nickname ?? '',
      profileUrl: (person && imagesOf(person, origin)[0]?.path) ?? '',
    };
  };

  const messageOf = ({ id, userId, text, at, requestId }: ChatEntry): LocalMessage => ({
    messageId: id,
    createdAt: at,
    text,
    sender: userOf(userId),
    requestId,
  });

  function dataOf({ userIds, like, openedBy, endedBy, expiresAt }: Connection): string {
    const state = openedBy === undefined ? 'connected' : 'open';
    return JSON.stringify({
      open_user: openedBy && chatUserId(openedBy),
      sendLikeUserId: String(like.userId),
      users: userIds.map((id) => ({
        id: String(id),
        nickname: world.people.get(id)?.nickname,
        userId: chatUserId(id),
        profileId: world.people.get(id)?.profileId,
        ...(id === like.userId && { type: 'send_like' }),
      })),
      state: endedBy === undefined ? state : 'disconnected',
      likeCategory: like.category,
      path: likePathCodes[like.path] ?? 'LP04',
      likeMessage: like.message,
      // The end of the time to open it; whoever talks already has all the time.
      expirationDate: openedBy === undefined ? new Date(expiresAt).toISOString() : undefined,
    });
  }

  const channelOf = (connection: Connection, viewerId: number): LocalChannel => {
    const lastEntry = keptEntries(world, connection).at(-1);
    return {
      url: connection.channelUrl,
      data: dataOf(connection),
      creator: userOf(connection.like.userId),
      members: connection.room.memberIds.map(userOf),
      createdAt: connection.at,
      lastMessage: lastEntry && messageOf(lastEntry),
      unreadMessageCount: unreadCount(world, connection, viewerId),
    };
  };

  return { userOf, messageOf, channelOf };
}
