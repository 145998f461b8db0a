import type { CommunityVoteType } from '../../src/core/api/records/community';
import type { FeatureBan, Person } from './people';
import { Refusal } from '../refusal';
import { boardNames } from './seed/board/names';
import type { Activity, Vote } from './rows';
import { profileResources } from './seed/resource';
import type { World } from './world';

export const boardCategories = [
  { id: 1, name: 'mild', displayName: '순한맛', allowedTagTypes: ['mbti'] },
  { id: 2, name: 'spicy', displayName: '매운맛', allowedTagTypes: ['bdsm', 'fetish'] },
] as const;

type BoardCategory = (typeof boardCategories)[number];

/** What a person can show beside the nickname in a category, whether or not their profile shows it. */
export function boardTags(
  person: Person,
  category: BoardCategory,
): { type: string; tag: string }[] {
  const details = profileResources[person.market].personalityTestDetail ?? {};
  const results = person.testResults.flatMap(
    ({ personalityTestDetailId }) => details[personalityTestDetailId] ?? [],
  );
  const tests = results.map(({ name, title }) => ({
    type: name.slice(0, name.indexOf('_')),
    tag: title,
  }));
  const allowed: readonly string[] = category.allowedTagTypes;
  if (category.name === 'spicy') return tests.filter(({ type }) => allowed.includes(type));
  return [
    { type: 'mbti', tag: person.property.mbti || 'enfp' },
    ...tests.filter(({ type }) => type !== 'mbti'),
  ];
}

export function selectedTag(person: Person, category: BoardCategory): string {
  const tags = boardTags(person, category);
  const chosen = tags.find(({ tag }) => tag === person.boardTags[category.name]) ?? tags[0];
  return chosen ? `${chosen.type}_${chosen.tag}` : '';
}

export const hasAccess = (person: Person, category: BoardCategory) =>
  boardTags(person, category).length > 0;

export function findCategory(id: number): BoardCategory | undefined {
  return boardCategories.find((category) => category.id === id);
}

/** Refuses people whom the board is closed to for a while. */
export function checkBan({ boardBan }: Person, now: number): void {
  if (boardBan && boardBan.until > now)
    throw new Refusal(403, 'feature_suspended_error', describeBan(boardBan));
}

const describeBan = ({ until, reasonType, reason }: FeatureBan) =>
  JSON.stringify({
    feature: 'community',
    bannedUntil: new Date(until).toISOString(),
    reasonType,
    reason,
  });

/** Whose name on the board it is, or was. */
const ownerOfBoardName = (world: World, name: string) =>
  world.people.find(
    ({ boardName, earlierBoardNames }) =>
      boardName === name || earlierBoardNames.some((earlier) => earlier.name === name),
  );

/** The name under which a person wrote something. */
export const boardNameAt = ({ boardName, earlierBoardNames }: Person, at: number): string =>
  earlierBoardNames.find(({ until }) => at < until)?.name ?? boardName;

/** Gives a person another name, by which nobody can tell what they wrote before. */
export function renameOnBoard(world: World, person: Person, name: string): void {
  if (name === person.boardName) return;
  if ((ownerOfBoardName(world, name) ?? person) !== person)
    throw new Refusal(400, 'duplicate_error');
  person.earlierBoardNames.push({ name: person.boardName, until: world.now() });
  person.boardName = name;
}

/** Lets a person onto the board under a name that nobody else has. */
export function joinBoard(world: World, person: Person): void {
  person.hasCommunityProfile = true;
  const { first, second } = boardNames;
  let name = '';
  for (let attempt = 0; name === '' || ownerOfBoardName(world, name); attempt++) {
    name = `${world.random.pick(first)}${world.random.pick(second)}${attempt > 2 ? attempt : ''}`;
  }
  person.boardName = name;
}

export const votesFor = (
  world: World,
  targetType: Vote['targetType'],
  targetId: number,
  type: CommunityVoteType,
) =>
  world.votes.filter(
    (vote) => vote.targetType === targetType && vote.targetId === targetId && vote.type === type,
  );

export const voteOf = (
  world: World,
  { id }: Person,
  targetType: Vote['targetType'],
  targetId: number,
) =>
  world.votes.find(
    (vote) => vote.userId === id && vote.targetType === targetType && vote.targetId === targetId,
  );

export function notify(world: World, activity: Omit<Activity, 'id' | 'at' | 'isRead'>): void {
  if (activity.userId !== activity.actorId)
    world.activities.add({ ...activity, at: world.now(), isRead: false });
}
