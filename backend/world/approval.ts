import type { Person } from './people';
import { credit } from './wallet';
import type { World } from './world';

const welcomePoints = 30;

/** Decisions that the real server's staff takes come due here, whenever the person calls next. */
export function settlePerson(world: World, person: Person): void {
  const now = world.now();
  if (
    person.userState === 'review' &&
    person.reviewEndsAt !== undefined &&
    person.reviewEndsAt <= now
  ) {
    person.userState = 'active';
    delete person.reviewEndsAt;
    credit(world, person, welcomePoints, 'welcome');
  }
  if (
    person.identityVerification === 'processing' &&
    (person.verificationEndsAt ?? Infinity) <= now
  ) {
    person.identityVerification = 'verified';
    person.verification = [{ category: 'identity_verification', state: 'confirm' }];
    delete person.verificationEndsAt;
    world.messages.add({
      userId: person.id,
      type: 'identity_verification_success',
      descriptions: [],
    });
  }
}
