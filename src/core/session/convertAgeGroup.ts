const bands: readonly [lastAge: number, name: string][] = [
  [19, '19-'],
  [24, '20-24'],
  [29, '25-29'],
  [34, '30-34'],
  [39, '35-39'],
  [44, '40-44'],
  [49, '45-49'],
  [54, '50-54'],
  [59, '55-59'],
];

/** The age band under which analytics and experiments know a person; "60+" also for what is no number. */
export const convertAgeToAgeGroup = (age: number): string =>
  bands.find(([lastAge]) => age <= lastAge)?.[1] ?? '60+';

/** Nothing for a user whose age isn't known. */
export const convertAgeGroup = (age?: number): string | undefined =>
  age ? convertAgeToAgeGroup(age) : undefined;
