import type { NotificationMessageType } from '../../src/core/api/records/notification';
import { RoomNews } from '../chat/rooms';
import { notFound } from '../refusal';
import type { Person } from './people';
import type { Activity, Comment, Post, Vote } from './board';
import type { Deck, RatingRound } from './decks';
import type { CellCards } from './nearby';
import type {
  Block,
  Hiding,
  Connection,
  Like,
  Pass,
  ProfileView,
  Rating,
  Report,
  Unlock,
} from './relations';
import type { Answer } from './questions';
import { createRandom, type Random } from './random';
import { addBoard } from './seed/board/life';
import { addPeople } from './seed/people';
import { addAnswers, addStories } from './seed/stories';
import { addTagOpinions } from './seed/tagOpinions';
import { Table, type Row } from './table';
import { allTags, type Tag, type TagOpinion } from './tags';
import type { ThemeMore } from './themes';
import type { FreeUse, PointLot, Transaction } from './wallet';

/** A check of identity papers, which another company makes for the app. */
interface IdentityApplication extends Row {
  /** Missing until the user has handed in the papers. */
  result?: 'passed' | 'identity_verification_failed' | 'image_comparison_failed';
}

interface Message extends Row {
  userId: number;
  type: NotificationMessageType;
  descriptions: string[];
}

/** Everything that the server knows; it lives as long as the server runs. */
export interface World {
  now: () => number;
  /** For chance that belongs to use, not to the seed. */
  random: Random;
  people: Table<Person>;
  messages: Table<Message>;
  identityApplications: Table<IdentityApplication>;
  likes: Table<Like>;
  ratings: Table<Rating>;
  connections: Table<Connection>;
  roomNews: RoomNews;
  nextChatEntryId: number;
  profileViews: Table<ProfileView>;
  unlocks: Table<Unlock>;
  blocks: Table<Block>;
  hidings: Table<Hiding>;
  passes: Table<Pass>;
  reports: Table<Report>;
  decks: Table<Deck>;
  ratingRounds: Table<RatingRound>;
  cellCards: Table<CellCards>;
  tags: Table<Tag>;
  tagOpinions: Table<TagOpinion>;
  themeMore: Table<ThemeMore>;
  posts: Table<Post>;
  comments: Table<Comment>;
  votes: Table<Vote>;
  activities: Table<Activity>;
  /** Who has reported what on the board. */
  boardReports: Set<string>;
  answersByUser: Map<number, Answer[]>;
  nextAnswerId: number;
  /** How many have finished a test since the start, by category. */
  participants: Map<string, number>;
  pointLots: Table<PointLot>;
  transactions: Table<Transaction>;
  freeUses: Table<FreeUse>;
}

const seed = 20250611;

export function createWorld(now: () => number = Date.now): World {
  const random = createRandom(seed);
  const world: World = {
    now,
    random,
    people: new Table<Person>(100_001),
    messages: new Table(),
    identityApplications: new Table(),
    likes: new Table(),
    ratings: new Table(),
    connections: new Table(),
    roomNews: new RoomNews(),
    nextChatEntryId: 1,
    profileViews: new Table(),
    unlocks: new Table(),
    blocks: new Table(),
    hidings: new Table(),
    passes: new Table(),
    reports: new Table(),
    decks: new Table(),
    ratingRounds: new Table(),
    cellCards: new Table(),
    tags: new Table(),
    tagOpinions: new Table(),
    themeMore: new Table(),
    posts: new Table(),
    comments: new Table(),
    votes: new Table(),
    activities: new Table(),
    boardReports: new Set(),
    answersByUser: new Map(),
    nextAnswerId: 1,
    participants: new Map(),
    pointLots: new Table(),
    transactions: new Table(),
    freeUses: new Table(),
  };
  addPeople(world.people, random, now());
  for (const tag of [...allTags('KR'), ...allTags('JP')]) world.tags.add(tag);
  addTagOpinions(world);
  addAnswers(world, random);
  addStories(world, random);
  addBoard(world);
  return world;
}

export const personByPhone = (world: World, phone: string) =>
  world.people.find((person) => person.phone === phone);

export const personByProfile = (world: World, profileId: number) =>
  world.people.find((person) => person.profileId === profileId);

/** A person whose profile can be opened, by profile id. */
export function shownPerson(world: World, profileId: number): Person {
  const person = personByProfile(world, profileId);
  if (person === undefined || !person.hasProfile || person.userState === 'delete_pending')
    throw notFound();
  return person;
}
