import { hexAt, hexIdOf, hexesAround, parseHexId } from './hexes';
import { candidatesFor, canMeet } from './matching';
import type { Person } from './people';
import type { CellCards } from './rows';
import { day } from './time';
import type { World } from './world';

const cardsLife = day;
const cardsAtOnce = 10;
const cardsForPoints = 5;
const searchSteps = 3;

/** Everybody whom a person can meet, by the cell that they are in. */
export function peopleByCell(world: World, person: Person): Map<string, Person[]> {
  const cells = new Map<string, Person[]>();
  for (const other of candidatesFor(world, person)) {
    if (other.location === undefined) continue;
    const id = hexIdOf(hexAt(other.location));
    cells.set(id, [...(cells.get(id) ?? []), other]);
  }
  return cells;
}

export const currentCellCards = (world: World, person: Person, hexId?: string) =>
  world.cellCards.find(
    (cards) =>
      cards.userId === person.id &&
      (hexId === undefined || cards.hexId === hexId) &&
      cards.at + cardsLife > world.now(),
  );

export function openCell(world: World, person: Person, hexId: string): CellCards {
  const current = currentCellCards(world, person, hexId);
  if (current) return current;
  const people = peopleByCell(world, person).get(hexId) ?? [];
  return world.cellCards.add({
    userId: person.id,
    hexId,
    at: world.now(),
    userIds: people.slice(0, cardsAtOnce).map(({ id }) => id),
  });
}

/** People that a person has not been shown for the cell: the rest of it, then those of the cells around. */
export function furtherPeople(world: World, person: Person, hexId: string): Person[] {
  const hex = parseHexId(hexId);
  if (hex === undefined) return [];
  const shown = openCell(world, person, hexId).userIds;
  const cells = peopleByCell(world, person);
  return hexesAround(hex, searchSteps)
    .flatMap((each) => cells.get(hexIdOf(each)) ?? [])
    .filter((other) => !shown.includes(other.id) && canMeet(world, person)(other))
    .slice(0, cardsForPoints);
}
