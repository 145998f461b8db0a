import { drawPortrait } from './drawPortrait';

const everyone = (['KR', 'JP'] as const).flatMap((country) =>
  (['F', 'M'] as const).flatMap((gender) =>
    Array.from({ length: 60 }, (_, seed) => ({ seed, gender, country })),
  ),
);

it('gives each person of both markets a picture of their own', () => {
  const pictures = everyone.map((person) => drawPortrait(person));
  expect(new Set(pictures).size).toBe(everyone.length);
});

it('draws the same picture for the same request', () => {
  const request = { seed: 'user-7', gender: 'F', country: 'JP', variant: 5 } as const;
  expect(drawPortrait(request)).toBe(drawPortrait({ ...request }));
});

it('never writes a broken number or a missing value into a picture', () => {
  const pictures = everyone.flatMap((person) =>
    [0, 1, 2, 3].map((variant) => drawPortrait({ ...person, variant })),
  );
  expect(pictures.filter((svg) => /NaN|undefined|Infinity|\[object/.test(svg))).toEqual([]);
});
