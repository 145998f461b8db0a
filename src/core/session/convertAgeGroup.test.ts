import { convertAgeGroup } from './convertAgeGroup';

test.each([
  [undefined, undefined],
  [0, undefined],
  [19, '19-'],
  [20, '20-24'],
  [24.5, '25-29'],
  [59, '55-59'],
  [60, '60+'],
])('age %p is in the band %p', (age, band) => {
  expect(convertAgeGroup(age)).toBe(band);
});
