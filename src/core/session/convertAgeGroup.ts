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
  [Infinity, '60+'],
];

/** The age band under which analytics and experiments know a user. */
export const convertAgeGroup = (age?: number): string | undefined =>
  age ? bands.find(([lastAge]) => age <= lastAge)?.[1] : undefined;
