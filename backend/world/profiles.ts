import type { MyProfileData, ProfileMeta } from '../../src/core/api/records/profile';
import type { PersonProfile, UserData } from '../../src/core/api/records/person';
import { withAssetHost } from '../../src/core/profile/resource/withAssetHost';
import { distanceBetween } from './distance';
import type { Person } from './people';
import { compareTraits, compatibility, promptAnswersOf, traitsOf } from './questions';
import { relationOf } from './relations';
import { profileResources } from './seed/resource';
import { ageOn, minute, second, serverTime } from './time';
import type { World } from './world';

/** Photos travel as absolute addresses, because the app shows them without knowing the server. */
export const imagesOf = (person: Person, origin: string) =>
  person.images.map((path) => ({ path: new URL(path, origin).href }));

const connectedFor = 10 * minute;

function shownProfile(
  person: Person,
  origin: string,
  now: number,
): Omit<PersonProfile, 'property'> {
  return {
    id: person.profileId,
    userId: person.id,
    nickname: person.nickname,
    age: ageOn(person.birthday, now),
    gender: person.gender,
    country: person.market,
    attractiveScore: person.attractiveScore,
    images: imagesOf(person, origin),
  };
}

export function myProfile(world: World, person: Person, origin: string): MyProfileData {
  return {
    profile: {
      ...shownProfile(person, origin, world.now()),
      birthday: `${person.birthday} 00:00:00`,
      currentCountry: person.market,
      isIntroduceActive: person.settings.isIntroduceActive ?? true,
      createdAt: serverTime(person.createdAt),
      property: { ...person.property, promptAnswers: promptAnswersOf(world, person) },
      preference: person.preference,
    },
    user: {
      id: person.id,
      lastActivityAt: serverTime(person.lastActivityAt),
      location: person.location,
      blockPhoneNumbers: { phoneNumbersCount: person.blockedPhones.length },
    },
    verification: person.verification,
    policy: { isEarningPointRating: true },
  };
}

/** What only the person themself gets to see. */
const privateFields = { email: undefined };

/** Another person as the viewer sees them. */
export function userData(world: World, viewer: Person, person: Person, origin: string): UserData {
  const now = world.now();
  return {
    user: { id: person.id, lastActivityAt: serverTime(person.lastActivityAt) },
    profile: {
      ...shownProfile(person, origin, now),
      distance:
        viewer.location && person.location && distanceBetween(viewer.location, person.location),
      verification: person.verification,
      tagStandards: {
        connecting: { lteStandardSeconds: connectedFor / second },
        availableTags: ['connecting'],
      },
      property: {
        ...person.property,
        ...privateFields,
        promptAnswers: promptAnswersOf(world, person),
        profileShortFormAnswers: traitsOf(world, person),
        matchShortFormAnswers: compareTraits(world, viewer, person),
        syncAnswers: compatibility(world, viewer, person),
      },
    },
    relation: relationOf(world, viewer, person),
  };
}

export const profileMeta = ({ market }: Person, origin: string): ProfileMeta => ({
  resource: withAssetHost(profileResources[market], origin),
});
