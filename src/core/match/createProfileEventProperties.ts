import type { Gender } from '@/core/api/records/common';
import type { PersonProfile, ProfileProperty } from '@/core/api/records/person';
import { convertAgeToAgeGroup } from '@/core/session/convertAgeGroup';
import type { EventProperties, EventValue } from '@/platform/analytics/types';

/** The part of a person's profile that events tell about. */
export type EventProfile = Partial<
  Pick<PersonProfile, 'userId' | 'age' | 'attractiveScore' | 'distance'>
> & {
  gender?: Gender | 'male' | 'female';
  property?: Pick<ProfileProperty, 'promptAnswers' | 'syncAnswers'>;
};

const isMale = (gender: EventProfile['gender']) => gender === 'M' || gender === 'male';

const toKilometres = (metres: number) => Math.round(metres / 100) / 10;

/** Leaves out what is missing, zero or empty, so that such values don't enter averages. */
const whenKnown = <T>(
  name: string,
  value: T | undefined,
  toValue: (value: T) => EventValue | string[],
) => (value ? { [name]: toValue(value) } : {});

const asIs = (value: number) => value;

/** How events describe the other person. */
export function createProfileEventProperties(profile: EventProfile): EventProperties {
  const { userId, gender, age, attractiveScore, distance, property } = profile;
  const syncTests = Object.keys(property?.syncAnswers ?? {});
  return {
    ...whenKnown('target_user_id', userId, String),
    ...whenKnown('target_user_gender', gender, () => (isMale(gender) ? 'male' : 'female')),
    ...whenKnown('target_user_age', age, asIs),
    ...whenKnown('target_user_age_group', age, convertAgeToAgeGroup),
    ...whenKnown('target_user_attractive_score_norm', attractiveScore, asIs),
    ...whenKnown('target_user_distance', distance, toKilometres),
    ...whenKnown('target_user_num_of_prompt', property?.promptAnswers?.length, asIs),
    ...(syncTests.length > 0 && { target_user_sync: syncTests }),
  };
}
