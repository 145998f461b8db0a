import type { LikeCategory, RelationRecord } from '../../src/core/api/records/person';
import type { Person } from './people';
import type { Row } from './table';
import { serverTime } from './time';
import type { World } from './world';

export interface Like extends Row {
  userId: number;
  targetUserId: number;
  category: LikeCategory;
  path: string;
  message?: string;
  tags: string[];
  isRead: boolean;
  updatedAt: number;
}

export interface Rating extends Row {
  userId: number;
  targetUserId: number;
  type: string;
  score?: number;
  isQaCard: boolean;
  updatedAt: number;
}

export interface Connection extends Row {
  userIds: readonly [number, number];
  state: 'connected' | 'disconnected';
  channelUrl: string;
  updatedAt: number;
}

interface Pair {
  userId: number;
  targetUserId: number;
}

const between = (one: Person, other: Person) => (row: Pair) =>
  (row.userId === one.id && row.targetUserId === other.id) ||
  (row.userId === other.id && row.targetUserId === one.id);

export const connectionOf = (world: World, one: Person, other: Person) =>
  world.connections.find(({ userIds }) => userIds.includes(one.id) && userIds.includes(other.id));

/** How the viewer and another person stand, with the likes and ratings of both directions. */
export function relationOf(world: World, viewer: Person, other: Person): RelationRecord {
  const profileId = (userId: number) => (userId === viewer.id ? viewer.profileId : other.profileId);
  const likes = world.likes.filter(between(viewer, other));
  const ratings = world.ratings.filter(between(viewer, other));
  const connection = connectionOf(world, viewer, other);
  const data: RelationRecord['data'] = {
    likes: likes.map(
      ({ id, userId, targetUserId, category, path, message, isRead, updatedAt }) => ({
        id,
        userId,
        profileId: profileId(userId),
        targetProfileId: profileId(targetUserId),
        direction: 'send',
        category,
        path,
        message,
        isRead,
        updatedAt: serverTime(updatedAt),
      }),
    ),
    ratings: ratings.map(({ id, userId, targetUserId, type, score, isQaCard, updatedAt }) => ({
      id,
      type,
      userId,
      targetUserId,
      targetProfileId: profileId(targetUserId),
      score,
      isQaCard,
      updatedAt: serverTime(updatedAt),
    })),
    ...(connection && {
      connection: { state: connection.state, channelUrl: connection.channelUrl },
    }),
  };

  if (connection) return { relation: 'connection', data };
  const like = likes.findLast(({ userId }) => userId === viewer.id) ?? likes.at(-1);
  if (like) {
    const direction = like.userId === viewer.id ? 'send' : 'receive';
    return { relation: 'like', subRelation: `${direction}_${like.category}`, data };
  }
  const isUp = (userId: number) =>
    ratings.some((rating) => rating.userId === userId && rating.type === 'up');
  const mine = isUp(viewer.id);
  const theirs = isUp(other.id);
  if (mine || theirs) {
    return {
      relation: 'rating',
      subRelation: mine && theirs ? 'both_up' : mine ? 'rating_up' : 'rated_up',
      data,
    };
  }
  return { relation: 'not_related', data };
}
