export const AGE_MIN = 18;
/** At this age the range has no end. */
export const AGE_MAX = 60;
export const DEFAULT_MIN_AGE = 18;
export const DEFAULT_MAX_AGE = 30;
/** A range that begins later could hardly be narrowed with the slider. */
export const MAX_OF_MIN_AGE = 55;

export type Range = { min: number; max: number };

/** What the slider shows for a stored preference. */
export const getShownAgeRange = ({ minAge, maxAge }: { minAge?: number; maxAge?: number }) => ({
  min: Math.min(minAge || DEFAULT_MIN_AGE, MAX_OF_MIN_AGE),
  max: maxAge ?? DEFAULT_MAX_AGE,
});
