import type { NotificationMessageType } from '../../src/core/api/records/notification';
import type { Person } from './people';
import type { Connection, Like, Rating } from './relations';
import { createRandom, type Random } from './random';
import { addPeople } from './seed/people';
import { Table, type Row } from './table';

export interface Message extends Row {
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
  likes: Table<Like>;
  ratings: Table<Rating>;
  connections: Table<Connection>;
}

const seed = 20250611;

export function createWorld(now: () => number = Date.now): World {
  const random = createRandom(seed);
  const world: World = {
    now,
    random,
    people: new Table<Person>(100_001),
    messages: new Table(),
    likes: new Table(),
    ratings: new Table(),
    connections: new Table(),
  };
  addPeople(world.people, random, now());
  return world;
}

export const personByPhone = (world: World, phone: string) =>
  world.people.find((person) => person.phone === phone);

export const personByProfile = (world: World, profileId: number) =>
  world.people.find((person) => person.profileId === profileId);
