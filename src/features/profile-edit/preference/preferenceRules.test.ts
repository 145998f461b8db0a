import { getShownAgeRange, type Range } from './ageRange';
import { getThumbLeft, moveByTap, moveEnd, type End } from './sliderMoves';
import { changeRelationship } from './changeRelationship';

const scale = { min: 18, max: 60 };
const range = (min: number, max: number): Range => ({ min, max });

test.each([
  [{}, range(18, 30)],
  [{ minAge: 0, maxAge: 40 }, range(18, 40)],
  [{ minAge: 58, maxAge: 60 }, range(55, 60)],
  [{ minAge: 40 }, range(40, 60)],
])('a preference of %p shows as %p', (preference, shown) => {
  expect(getShownAgeRange(preference)).toEqual(shown);
});

test.each<[string, End, number, Range]>([
  ['within the scale', 'min', 22.5, range(23, 30)],
  ['beyond the left end', 'min', 3, range(18, 30)],
  ['past the upper thumb', 'min', 44, range(29, 30)],
  ['beyond the right end', 'max', 99, range(20, 60)],
  ['past the lower thumb', 'max', 2, range(20, 21)],
])('a thumb is dragged %s', (_, end, value, next) => {
  expect(moveEnd(range(20, 30), scale, end, value)).toEqual(next);
});

// A slider 360 wide, on which a year is 8 wide.
test.each<[string, number, Range]>([
  ['nearer to the lower thumb', 12 + 8 * 3, range(21, 30)],
  ['nearer to the upper thumb', 12 + 8 * 20, range(20, 38)],
  ['in the middle between them', 12 + 8 * 7, range(25, 30)],
  ['left of the line', 0, range(18, 30)],
  ['right of the line', 360, range(20, 60)],
])('a tap %s', (_, x, next) => {
  expect(moveByTap(range(20, 30), scale, x, 336)).toEqual(next);
});

test('the thumbs stand at their places, also on a slider without room', () => {
  expect([18, 30].map((age) => getThumbLeft(age, scale, 360))).toEqual([0, 96]);
  expect(getThumbLeft(30, scale, 10)).toBe(0);
});

test.each([
  ['talks', ['walks', 'food', 'love', 'talks']],
  ['love', ['walks', 'food']],
])('pressing %s leaves the words of other kinds first and in their order', (name, next) => {
  const offered = ['love', 'talks'];
  const stored = ['walks', 'love', 'food'];
  const change = { name, isWanted: !stored.includes(name), offered };
  const changed = changeRelationship({ ...change, stored });
  expect(changed).toEqual(next);
  expect(changeRelationship({ ...change, stored: changed })).toEqual(next);
});
