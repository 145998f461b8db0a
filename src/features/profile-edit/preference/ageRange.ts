export const AGE_MIN = 18;
/** At this age the range has no end. */
export const AGE_MAX = 60;
export const DEFAULT_MIN_AGE = 18;
export const DEFAULT_MAX_AGE = 30;
/** A range that begins later could hardly be narrowed with the slider. */
const MAX_OF_MIN_AGE = 55;

export type Range = { min: number; max: number };

type Preference = { minAge: number; maxAge: number };

/** What the slider shows for a stored preference. */
export function getShownAgeRange({ minAge, maxAge = DEFAULT_MAX_AGE }: Partial<Preference>): Range {
  const min = Math.min(minAge || DEFAULT_MIN_AGE, MAX_OF_MIN_AGE);
  return { min, max: maxAge > min ? maxAge : AGE_MAX };
}
