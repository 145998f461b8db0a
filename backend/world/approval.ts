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
  if (person.changedImages && person.changedImages.reviewEndsAt <= now) {
    person.images = person.changedImages.images;
    delete person.changedImages;
  }
  if (
    person.identityVerification === 'processing' &&
    (person.verificationEndsAt ?? Infinity) <= now
  ) {
    delete person.verificationEndsAt;
    const application = world.identityApplications.get(person.identityApplicationId ?? 0);
    const result = application?.result ?? 'identity_verification_failed';
    const isPassed = result === 'passed';
    person.identityVerification = isPassed ? 'verified' : 'rejected';
    if (isPassed) person.verification = [{ category: 'identity_verification', state: 'confirm' }];
    world.messages.add({
      userId: person.id,
      type: isPassed ? 'identity_verification_success' : result,
      descriptions: [],
    });
  }
}
