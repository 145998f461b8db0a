import { RoomNews } from '../chat/roomNews';
import type { Person } from './people';
import { createRandom } from './random';
import { addBoard } from './seed/board/life';
import { addPeople } from './seed/people';
import { addAnswers, addStories } from './seed/stories';
import { addTagOpinions } from './seed/tagOpinions';
import { Table } from './table';
import { allTags } from './tags';
import type { World } from './world';

const seed = 20250611;

/** The world as it stands when the server starts: the same one each time. */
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
    proposedWords: new Set(),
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
