import type { Person } from './people';
import type { World } from './world';

/** Decisions that the real server's staff takes come due here, whenever the person calls next. */
export function settlePerson(world: World, person: Person): void {
  if (
    person.userState === 'review' &&
    person.reviewEndsAt !== undefined &&
    person.reviewEndsAt <= world.now()
  ) {
    person.userState = 'active';
    delete person.reviewEndsAt;
  }
}
