import { tooManyAttempts } from '../refusal';
import { candidatesFor, preferredFirst } from './matching';
import type { Person } from './people';
import { openLikes } from './relations';
import type { Deck, RatingRound } from './rows';
import { day, hour, minute, second } from './time';
import type { World } from './world';

const cardsPerDeck = 10;
const firstDeckTakes = 3 * second;

/** Times of day, in UTC, at which new cards come. */
const drops = [2 * hour + 30 * minute, 10 * hour + 30 * minute, 13 * hour + 30 * minute];

function lastDrop(now: number): number {
  const midnight = Math.floor(now / day) * day;
  const passed = drops.map((time) => midnight + time).filter((at) => at <= now);
  return passed.at(-1) ?? midnight - day + (drops.at(-1) ?? 0);
}

const touchedBy = (world: World, person: Person) => {
  const touched = new Set<number>();
  const deeds = [openLikes(world), world.ratings.all(), world.passes.all()].flat();
  for (const { userId, targetUserId } of deeds) if (userId === person.id) touched.add(targetUserId);
  return (other: Person) => touched.has(other.id);
};

/** People that a person has neither liked, rated nor passed. */
export function freshCandidates(world: World, person: Person): Person[] {
  const isTouched = touchedBy(world, person);
  return preferredFirst(
    world,
    person,
    world.random.some(
      candidatesFor(world, person).filter((other) => !isTouched(other)),
      Infinity,
    ),
  );
}

export function currentDeck(world: World, person: Person): Deck {
  const now = world.now();
  const dropAt = lastDrop(now);
  const decks = world.decks.filter(({ userId }) => userId === person.id);
  const current = decks.find((deck) => deck.dropAt === dropAt);
  if (current) return current;
  return world.decks.add({
    userId: person.id,
    dropAt,
    readyAt: decks.length > 0 || person.createdAt < now - day ? now : now + firstDeckTakes,
    userIds: freshCandidates(world, person)
      .slice(0, cardsPerDeck)
      .map(({ id }) => id),
  });
}

/** What men's calls say about the length and size of a round. */
interface RoundLimits {
  limitSecond: number;
  maxCardCount: number;
}

const defaultLimits: RoundLimits = { limitSecond: 3600, maxCardCount: 10 };

/** A man's round of rating cards; the next one begins when its time is over. */
export function ratingRound(
  world: World,
  person: Person,
  limits: RoundLimits = defaultLimits,
): RatingRound {
  const now = world.now();
  const current = world.ratingRounds.find(
    ({ userId, startsAt }) => userId === person.id && startsAt + limits.limitSecond * second > now,
  );
  if (current) return current;
  return world.ratingRounds.add({
    userId: person.id,
    startsAt: now,
    userIds: freshCandidates(world, person)
      .slice(0, limits.maxCardCount)
      .map(({ id }) => id),
  });
}

/** A woman's cards: they wait until she has dealt with them, and new ones come behind them. */
export function waitingCards(world: World, person: Person, count: number): Person[] {
  const round =
    world.ratingRounds.find(({ userId }) => userId === person.id) ??
    world.ratingRounds.add({ userId: person.id, startsAt: world.now(), userIds: [] });
  const fresh = freshCandidates(world, person);
  const waiting = round.userIds.flatMap((id) => fresh.find((other) => other.id === id) ?? []);
  const people = [...new Set([...waiting, ...fresh])].slice(0, count);
  round.userIds = people.map(({ id }) => id);
  return people;
}

/** Ratings that earn one free biscuit. */
export const ratingsPerPoint = { M: 25, F: 40 } as const;

/** Beside the cards of his round, a man may rate as many people again whom he finds elsewhere. */
export function checkRound(
  world: World,
  person: Person,
  target: Person,
  limits: RoundLimits = defaultLimits,
): void {
  const round = ratingRound(world, person, limits);
  const isOutside = (userId: number) => !round.userIds.includes(userId);
  const outside = world.ratings.filter(
    (rating) =>
      rating.userId === person.id &&
      !rating.isQaCard &&
      rating.at >= round.startsAt &&
      isOutside(rating.targetUserId),
  );
  if (isOutside(target.id) && outside.length >= limits.maxCardCount) throw tooManyAttempts();
}
