import type { Person } from '../world/people';
import { createRandom, type Random } from '../world/random';
import { beginConnection } from '../world/relations';
import { day, hour, minute } from '../world/time';
import type { World } from '../world/world';
import { dialogues, sparks, type DialogueName } from './dialogues';
import { endConnection, entryText, leaveRoom, openRoom, say } from './rooms';

type Side = 'me' | 'friend';

/** How one friendship of an account has gone so far; times are counted back from the start of the world. */
interface Story {
  since: number;
  likedBy: Side;
  isSpark?: boolean;
  openedBy?: Side;
  /** The conversations, each with when it ended. */
  talks?: readonly (readonly [name: DialogueName, ended: number])[];
  /** How many of the friend's last messages are still unread. */
  unread?: number;
  leftBy?: Side;
  isMalicious?: boolean;
}

/** A newcomer has the first three. */
const stories: readonly Story[] = [
  { since: 2 * hour, likedBy: 'friend', unread: 1 },
  { since: 6 * day + 4 * hour, likedBy: 'friend', isSpark: true },
  {
    since: 2 * day,
    likedBy: 'me',
    openedBy: 'friend',
    talks: [['camera', 25 * minute]],
    unread: 2,
  },
  { since: 3 * day, likedBy: 'me', isSpark: true },
  { since: 9 * day, likedBy: 'friend' },
  { since: 5 * day, likedBy: 'friend', openedBy: 'me', talks: [['hiking', 20 * hour]] },
  { since: 8 * day, likedBy: 'me', openedBy: 'friend', talks: [['cat', 3 * day]] },
  {
    since: 40 * day,
    likedBy: 'friend',
    isSpark: true,
    openedBy: 'me',
    talks: [
      ['hiking', 38 * day],
      ['cat', 35 * day],
      ['films', 29 * day],
      ['camera', 24 * day],
      ['monday', 17 * day],
      ['trip', 9 * day],
      ['noodles', 2 * day],
    ],
  },
  { since: 4 * day, likedBy: 'me', openedBy: 'me', talks: [['greeting', 3 * day]] },
  {
    since: 12 * day,
    likedBy: 'me',
    openedBy: 'friend',
    talks: [['shortTalk', 10 * day]],
    leftBy: 'friend',
  },
  {
    since: 6 * day,
    likedBy: 'friend',
    openedBy: 'me',
    talks: [['greeting', 5 * day]],
    leftBy: 'friend',
  },
  {
    since: 14 * day,
    likedBy: 'me',
    openedBy: 'me',
    talks: [['shortTalk', 13 * day]],
    leftBy: 'friend',
    isMalicious: true,
  },
  {
    since: 270 * day,
    likedBy: 'friend',
    openedBy: 'friend',
    talks: [
      ['films', 265 * day],
      ['trip', 200 * day],
      ['monday', 4 * day],
    ],
  },
];

function tell(world: World, me: Person, friend: Person, story: Story, random: Random): void {
  const now = world.now();
  const idOf = (side: Side) => (side === 'me' ? me.id : friend.id);
  const liker = idOf(story.likedBy);
  const connection = beginConnection(
    world,
    {
      userId: liker,
      targetUserId: liker === me.id ? friend.id : me.id,
      category: story.isSpark ? 'special_like' : 'like',
      path: 'recommendation',
      message: story.isSpark ? random.pick(sparks[me.market]) : undefined,
    },
    now - story.since,
  );

  if (story.openedBy) {
    const openedAt = now - story.since + hour;
    openRoom(world, connection, idOf(story.openedBy), 'point', openedAt);
  }
  for (const [name, ended] of story.talks ?? []) {
    const lines = dialogues[name][me.market];
    // People answer after a minute or after ten.
    const gaps = lines.map(() => random.between(1, 10) * minute);
    let at = now - ended - gaps.reduce((sum, gap) => sum + gap, 0);
    lines.forEach((line, index) => {
      at += gaps[index] ?? 0;
      const userId = idOf(line.startsWith('>') ? 'me' : 'friend');
      say(world, connection, { userId, text: entryText('Body', line.slice(2)), at });
    });
  }
  if (story.leftBy) {
    const [, lastTalk = story.since] = story.talks?.at(-1) ?? [];
    endConnection(world, connection, idOf(story.leftBy), now - lastTalk + day);
    leaveRoom(world, connection, idOf(story.leftBy));
  }
  if (story.isMalicious) Object.assign(connection, { isMalicious: true, isRewarded: true });

  const { entries, readUntil } = connection.room;
  readUntil[friend.id] = entries.at(-1)?.id ?? 0;
  readUntil[me.id] = entries.at(-1 - (story.unread ?? 0))?.id ?? 0;
}

/** Gives an account a chat with each of these friends, in every state that there is, while stories last. */
export function addChats(world: World, person: Person, friends: readonly Person[]): void {
  // Chance of its own, so that a new story changes nothing else in the world.
  const random = createRandom(person.id);
  friends.forEach((friend, index) => {
    const story = stories[index];
    if (story) tell(world, person, friend, story, random);
  });
}
