import type { Person } from './people';
import { areApart, connectionOf, hasLiked } from './relations';
import { ageOn } from './time';
import type { World } from './world';

/** People of the market whose profile others may be shown. */
export const isShown = (person: Person) =>
  person.hasProfile && person.userState === 'active' && person.settings.isIntroduceActive !== false;

/** Everybody whom a person can meet: the wanted gender, not connected yet, not kept apart. */
export function candidatesFor(world: World, person: Person): Person[] {
  return world.people.filter(
    (other) =>
      other.id !== person.id &&
      other.market === person.market &&
      isShown(other) &&
      person.preference.genders.includes(other.gender) &&
      !areApart(world, person, other) &&
      !connectionOf(world, person, other),
  );
}

/** Whether a person can still ask another one to be friends. Lists of people to meet leave out all others. */
export const canMeet = (world: World, person: Person) => (other: Person) =>
  isShown(other) &&
  !areApart(world, person, other) &&
  !connectionOf(world, person, other) &&
  !hasLiked(world, person, other);

/** Those of the preferred age first, the others behind them. */
export function preferredFirst(world: World, person: Person, people: readonly Person[]): Person[] {
  const { minAge = 0, maxAge = 200 } = person.preference;
  const isPreferred = (other: Person) => {
    const age = ageOn(other.birthday, world.now());
    return age >= minAge && age <= maxAge;
  };
  return [...people.filter(isPreferred), ...people.filter((other) => !isPreferred(other))];
}
