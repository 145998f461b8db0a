import type { RoomNews } from '../chat/roomNews';
import { notFound } from '../refusal';
import type { Person } from './people';
import type { Random } from './random';
import type {
  Activity,
  Answer,
  Block,
  CellCards,
  Comment,
  Connection,
  Deck,
  FreeUse,
  Hiding,
  IdentityApplication,
  Like,
  Message,
  Pass,
  PointLot,
  Post,
  ProfileView,
  Rating,
  RatingRound,
  Report,
  Tag,
  TagOpinion,
  ThemeMore,
  Transaction,
  Unlock,
  Vote,
} from './rows';
import type { Table } from './table';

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
  /** Words that users have added to their profiles and the keyword lists lack; nobody reviews them here. */
  proposedWords: Set<string>;
  pointLots: Table<PointLot>;
  transactions: Table<Transaction>;
  freeUses: Table<FreeUse>;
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
