import type { LikeEntry, RelationRecord } from '../../src/core/api/records/person';
import { endConnection, entryText, leaveRoom, newRoom, post } from '../chat/rooms';
import { Refusal, alreadyDone, notFound } from '../refusal';
import type { Person } from './people';
import type { Connection, Deed, Like, ListedDeed, Rating } from './rows';
import { day, serverTime } from './time';
import type { World } from './world';

/** How long a friend request can be accepted, and how long a new friend waits for the first word. */
export const requestLife = 7 * day;

export const isBetween = (one: Person, other: Person) => (deed: Deed) =>
  (deed.userId === one.id && deed.targetUserId === other.id) ||
  (deed.userId === other.id && deed.targetUserId === one.id);

const isFrom = (one: Person, other: Person) => (deed: Deed) =>
  deed.userId === one.id && deed.targetUserId === other.id;

/** Requests from the board carry this path. */
const boardPath = 'community';

export const isFromBoard = ({ path }: Pick<Like, 'path'>) => path === boardPath;

/**
 * Whether nobody may know whom a request is from, or to whom it went: it was made on the board, and its
 * receiver hasn't agreed yet to show their face. Outside the board, it is as if it didn't exist.
 */
const isAnonymous = (like: Like) => isFromBoard(like) && !like.isViewed;

/** The requests between people who know whom they have asked. */
export const openLikes = (world: World): Like[] => world.likes.filter((like) => !isAnonymous(like));

/** Those of them that can still be accepted. One that has run out is in nobody's way. */
const waitingLikes = (world: World): Like[] =>
  openLikes(world).filter(({ at }) => at + requestLife > world.now());

/** Of what one person has sent another: a spark says more than a like. */
const strongest = <Sent extends Pick<Like, 'category'>>(likes: readonly Sent[]): Sent | undefined =>
  likes.find(({ category }) => category === 'special_like') ?? likes[0];

export const hasLiked = (world: World, person: Person, other: Person) =>
  waitingLikes(world).some(isFrom(person, other));

/** Every chat that two people have had, the present one last. */
const connectionsOf = (world: World, one: Person, other: Person) =>
  world.connections.filter(({ userIds }) => userIds.includes(one.id) && userIds.includes(other.id));

export const connectionOf = (world: World, one: Person, other: Person) =>
  connectionsOf(world, one, other).find(({ endedBy }) => endedBy === undefined);

/** Whether two people must not see each other. */
export function areApart(world: World, one: Person, other: Person): boolean {
  return (
    one.blockedPhones.includes(other.phone) ||
    other.blockedPhones.includes(one.phone) ||
    world.blocks.find(isBetween(one, other)) !== undefined
  );
}

/** Whether a request from the board has shown two people who the other one is there. */
const haveMetOnBoard = (world: World, one: Person, other: Person) =>
  openLikes(world).some((like) => isFromBoard(like) && isBetween(one, other)(like)) ||
  connectionsOf(world, one, other).some((connection) => connection.isFromBoard);

/**
 * Whether two people must not meet on the board either. Before they have shown their faces there, a block
 * changes nothing: whose posts vanished with it would be known.
 */
export const areApartOnBoard = (world: World, one: Person, other: Person) =>
  areApart(world, one, other) && haveMetOnBoard(world, one, other);

/** Whether the reader must not see what the author writes on the board. */
export const isHiddenOnBoard = (world: World, reader: Person, author: Person) =>
  areApartOnBoard(world, reader, author) ||
  world.hidings.find(isFrom(reader, author)) !== undefined;

/**
 * Whether a friend request to the person behind a post, a comment or a vote is still possible. What the two
 * are to each other elsewhere plays no part: it would tell who the person is.
 */
export const canRequest = (world: World, person: Person, author: Person) =>
  person.id !== author.id &&
  !world.likes.find((like) => isFromBoard(like) && isFrom(person, author)(like)) &&
  !(connectionOf(world, person, author) && haveMetOnBoard(world, person, author));

const profileIdIn =
  (viewer: Person, other: Person) =>
  (userId: number): number =>
    userId === viewer.id ? viewer.profileId : other.profileId;

const likeEntry =
  (viewer: Person, other: Person) =>
  (like: Like): LikeEntry => {
    const profileId = profileIdIn(viewer, other);
    return {
      id: like.id,
      userId: like.userId,
      profileId: profileId(like.userId),
      targetProfileId: profileId(like.targetUserId),
      direction: 'send',
      category: like.category,
      path: like.path,
      message: like.message,
      isRead: like.isRead,
      updatedAt: serverTime(like.readAt ?? like.at),
      // Only requests from the board wait for their receiver to have a look.
      ...(isFromBoard(like) && { property: { isViewed: like.isViewed ?? false } }),
    };
  };

/** How the viewer and another person stand, with the likes and ratings of both directions. */
export function relationOf(world: World, viewer: Person, other: Person): RelationRecord {
  const profileId = profileIdIn(viewer, other);
  // What the viewer has done holds, and can't be done again, also when it is off their own list.
  const counts = (deed: ListedDeed) =>
    isFrom(viewer, other)(deed) ||
    (isFrom(other, viewer)(deed) && !deed.hiddenFrom.includes(viewer.id));
  const likes = waitingLikes(world).filter(counts);
  const ratings = world.ratings.filter(counts);
  const connection = connectionOf(world, viewer, other);
  const lastConnection = connection ?? connectionsOf(world, viewer, other).at(-1);
  const data: RelationRecord['data'] = {
    likes: likes.map(likeEntry(viewer, other)),
    ratings: ratings.map((rating) => ({
      id: rating.id,
      type: rating.type,
      userId: rating.userId,
      targetUserId: rating.targetUserId,
      targetProfileId: profileId(rating.targetUserId),
      score: rating.score,
      isQaCard: rating.isQaCard,
      updatedAt: serverTime(rating.at),
    })),
    ...(lastConnection && {
      connection: {
        state: connection ? 'connected' : 'disconnected',
        channelUrl: lastConnection.channelUrl,
        createdAt: serverTime(lastConnection.at),
      },
    }),
  };

  if (connection) return { relation: 'connection', data };
  const like = strongest(likes.filter(({ userId }) => userId === other.id)) ?? strongest(likes);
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

type Beginning = Pick<Like, 'userId' | 'targetUserId' | 'category' | 'path' | 'message'>;

/** Makes two people friends and gives them a chat. */
export function beginConnection(
  world: World,
  { userId, targetUserId, category, path, message }: Beginning,
  at = world.now(),
  answered: readonly Like[] = [],
): Connection {
  const connection = world.connections.add({
    userIds: [userId, targetUserId],
    channelUrl: `mirvo_connection_${world.connections.nextId}`,
    like: { userId, category, path, message },
    likeIds: answered.map(({ id }) => id),
    isFromBoard: [{ path }, ...answered].some(isFromBoard),
    at,
    expiresAt: at + requestLife,
    isRewarded: false,
    room: newRoom([userId, targetUserId]),
  });
  post(world, connection, { userId, text: entryText('Start'), at });
  if (message) post(world, connection, { userId, text: entryText('Special', message), at });
  return connection;
}

/** Answers all requests of the two that they know of. Those that are still anonymous stay on the board. */
function connect(world: World, like: Like, sender: Person, receiver: Person): Connection {
  const answered = openLikes(world).filter(isBetween(sender, receiver));
  for (const { id } of answered) world.likes.remove(id);
  return beginConnection(world, like, world.now(), answered);
}

type NewLike = Pick<Like, 'category' | 'path' | 'message' | 'tags' | 'source'>;

/** Refuses what a person cannot send to another one; call it before anything is charged. */
export function checkLike(
  world: World,
  sender: Person,
  target: Person,
  { category, path }: Pick<NewLike, 'category' | 'path'>,
): void {
  if (sender.id === target.id) throw notFound();
  if (isFromBoard({ path })) {
    if (areApartOnBoard(world, sender, target)) throw notFound();
    if (!canRequest(world, sender, target)) throw alreadyDone();
    return;
  }
  if (areApart(world, sender, target)) throw notFound();
  if (connectionOf(world, sender, target)) throw alreadyDone();
  // A request that is still anonymous doesn't count: its refusal would tell whom it went to.
  const sent = strongest(waitingLikes(world).filter(isFrom(sender, target)));
  const isUpgrade = sent?.category === 'like' && category === 'special_like';
  if (sent && !isUpgrade) throw alreadyDone();
}

/**
 * Sends a like; a spark after a like takes its place, and a like in return connects the two. Requests from the
 * board stay there beside it.
 */
export function sendLike(
  world: World,
  sender: Person,
  target: Person,
  details: NewLike,
): Like | Connection {
  checkLike(world, sender, target, details);
  const isOnBoard = isFromBoard(details);
  const known = waitingLikes(world).filter((like) => !isOnBoard || isFromBoard(like));
  const received = strongest(known.filter(isFrom(target, sender)));
  if (received) return connect(world, received, sender, target);
  const sent = world.likes.find((like) => !isFromBoard(like) && isFrom(sender, target)(like));
  if (sent && !isOnBoard) world.likes.remove(sent.id);
  return world.likes.add({
    ...details,
    userId: sender.id,
    targetUserId: target.id,
    at: world.now(),
    isRead: false,
    // Nobody is told that somebody anonymous has blocked them; the request just never gets an answer.
    hiddenFrom: areApart(world, sender, target) ? [target.id] : [],
  });
}

/** Opening a profile counts as having read what came from it. */
export function markAsRead(world: World, viewer: Person, sender: Person): void {
  for (const like of openLikes(world).filter(isFrom(sender, viewer))) {
    like.isRead = true;
    like.readAt ??= world.now();
  }
  for (const rating of world.ratings.filter(isFrom(sender, viewer))) rating.isRead = true;
}

export function acceptLike(world: World, person: Person, sender: Person): Connection {
  if (connectionOf(world, person, sender)) throw alreadyDone();
  const like = strongest(waitingLikes(world).filter(isFrom(sender, person)));
  if (like === undefined) throw notFound();
  return connect(world, like, sender, person);
}

export function rate(
  world: World,
  person: Person,
  target: Person,
  details: Pick<Rating, 'type' | 'score' | 'isQaCard'>,
): Rating {
  if (world.ratings.find(isFrom(person, target))) throw new Refusal(400, 'duplicate_error');
  return world.ratings.add({
    ...details,
    userId: person.id,
    targetUserId: target.id,
    at: world.now(),
    isRead: false,
    hiddenFrom: [],
  });
}

/** Only these ways of opening a profile are told to its owner. */
const listedViewPaths = ['nearby', 'explore'];

export function viewProfile(world: World, viewer: Person, target: Person, path: string): void {
  if (viewer.id === target.id || !listedViewPaths.includes(path)) return;
  const earlier = world.profileViews.find(isFrom(viewer, target));
  if (earlier) world.profileViews.remove(earlier.id);
  world.profileViews.add({
    userId: viewer.id,
    targetUserId: target.id,
    path,
    at: world.now(),
    hiddenFrom: [],
  });
}

export const isUnlocked = (world: World, viewer: Person, target: Person) =>
  world.unlocks.find(isFrom(viewer, target)) !== undefined;

/** Hides what an author writes on the board. Elsewhere the two go on as they were. */
export function hideOnBoard(world: World, reader: Person, author: Person): void {
  if (world.hidings.find(isFrom(reader, author))) throw alreadyDone();
  world.hidings.add({ userId: reader.id, targetUserId: author.id, at: world.now() });
}

export function block(world: World, person: Person, target: Person): void {
  if (world.blocks.find(isFrom(person, target))) throw alreadyDone();
  world.blocks.add({ userId: person.id, targetUserId: target.id, at: world.now() });
  const connection = connectionOf(world, person, target);
  if (!connection) return;
  endConnection(world, connection, person.id);
  leaveRoom(world, connection, person.id);
}
