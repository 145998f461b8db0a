import type { Country } from '@/core/market';

export type ProfileInsertStepKey =
  | 'gender'
  | 'preferredGenders'
  | 'birthday'
  | 'nickname'
  | 'email'
  | 'location'
  | 'job'
  | 'height'
  | 'education'
  | 'drinking'
  | 'smoking'
  | 'religion';

const sharedStepKeys: ProfileInsertStepKey[] = [
  'preferredGenders',
  'birthday',
  'nickname',
  'email',
  'location',
  'job',
  'height',
  'education',
  'drinking',
  'smoking',
];

/** The pages of the profile wizard in their order. Japan asks the gender before, for the MBTI test. */
export const profileInsertStepKeysByCountry: Record<Country, ProfileInsertStepKey[]> = {
  KR: ['gender', ...sharedStepKeys, 'religion'],
  JP: sharedStepKeys,
};
